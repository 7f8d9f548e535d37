/*
 * Disarms the shooter for a timed run and keeps a list of links, each joining a target to its own
 * arc. Every step first drops links whose target is destroyed or out of range, then fills free
 * places from the enemies and after them the constructs on screen. The damage is measured once in
 * Begin, so later grants change only the clock and the limit of targets. Finish releases all links
 * and rearms the shooter.
 */
using static Drellix.Game.Battle.Combat.BuffSystem.BuffDefinition;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Instead of the gun, arcs hold several targets at once. The stronger one also cracks the armour of enemies.</summary>
public sealed class LightningGun : AAttackPower
{
    const string Sound = "powerup_lightning";

    /// <summary>Seconds.</summary>
    const float BuffInterval = 1;

    [Setting("Template of an arc.")] LightningBullet _bullet;
    [Setting("World units.")] float _range = 10;
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly SquadStats _squadStats;

    readonly List<Link> _links = [];
    int _maxTarget;
    float _dps, _buffTimer;

    /// <summary>
    /// The mode is read back from the limit that Activate sets, so the two limits in the tables
    /// must differ to be told apart.
    /// </summary>
    bool IsUpgraded => _maxTarget == _staticConfigs.LightningUpgradeMaxTarget;

    PlayerShooter Shooter => _player.Get<PlayerShooter>()!;

    public override void ApplyEffect() => Activate(_staticConfigs.LightningNormalMaxTarget);

    public override void ApplyUpgradeEffect() => Activate(_staticConfigs.LightningUpgradeMaxTarget);

    protected override void Begin()
    {
        // Kept for the whole run; the penetration perks, in contrast, are read anew for each arc.
        _dps = _squadStats.GetCurrentDPS();
        _buffTimer = 0;
        Shooter.Disarm();
    }

    protected override void Finish()
    {
        for (int i = _links.Count - 1; i >= 0; i--) Release(i);
        Shooter.Rearm();
    }

    protected override void OnStep()
    {
        // Backwards, because Release removes the entry and moves up those behind it.
        for (int i = _links.Count - 1; i >= 0; i--)
            if (_links[i].Target.IsDestroyed() || !IsNear(_links[i].Place)) Release(i);
        var level = LevelManager.Instance;
        // A new target is cracked at once instead of waiting for the next round of CrackAll.
        foreach (var enemy in level.OnScreenEnemies)
            if (Hold(enemy, enemy.GetColliderTarget(), enemy.EnemySize) && IsUpgraded) Crack(enemy);
        foreach (var construct in level.OnScreenConstructs) Hold(construct, construct.ColliderTarget, construct.Size);
        CrackAll();
        // Last, because it may end the run. Were it first, the loops above could spawn new arcs
        // after Finish had released them all.
        base.OnStep();
    }

    void Activate(int maxTarget)
    {
        _maxTarget = maxTarget;
        RunFor(_powerTime);
    }

    /// <summary>
    /// Compares squares, which spares a root: with a range of 10 the squared distance must be below
    /// 100, so exactly 10 is out.
    /// </summary>
    bool IsNear(Transform place) => place.IsAlive() && Vector3.DistanceSquared(place.Position, Transform.Position) < _range * _range;

    /// <returns>Whether it is a new target.</returns>
    bool Hold(ICombat target, Transform place, float size)
    {
        // Links beyond a limit lowered during the run stay until they are released; they only keep
        // new ones out.
        if (_links.Count >= _maxTarget || target.IsDestroyed() || !IsNear(place)) return false;
        foreach (var link in _links)
            if (link.Target == target) return false;
        var perks = _squadStats.CurrentTotalStats.perks;
        var bullet = (LightningBullet)PoolServices.SpawnBullet(_bullet, Transform.Position);
        bullet.Init(Transform);
        bullet.SetTarget(target, place, size);
        bullet.UpdateDPS(_dps, perks.defPenetrationPercent.Value, perks.defPenetrationPowerPercent.Value);
        _links.Add(new Link(target, place, bullet));
        if (_links.Count == 1 && !AudioManager.IsSfxPlaying(Sound)) AudioManager.Play2DSfx(Sound);
        return true;
    }

    /// <summary>The arc of a destroyed target goes by itself.</summary>
    void Release(int index)
    {
        var link = _links[index];
        _links.RemoveAt(index);
        if (!link.Target.IsDestroyed() && link.Place.IsAlive()) PoolServices.DeSpawnBullet(link.Bullet);
        if (_links.Count == 0) AudioManager.StopSpecificSfx(Sound);
    }

    void CrackAll()
    {
        _buffTimer += GameTime.StepLength;
        if (_buffTimer < BuffInterval) return;
        // The clock also runs in plain mode, so after an upgrade in mid-run the first round may
        // come in less than a full interval.
        _buffTimer = 0;
        if (!IsUpgraded) return;
        foreach (var link in _links)
            if (link.Target is BaseEnemy enemy) Crack(enemy);
    }

    void Crack(BaseEnemy enemy) => enemy.AddBuff(LIGHTNING_DECREASE_DEF, _player, enemy);

    readonly record struct Link(ICombat Target, Transform Place, LightningBullet Bullet);
}
