namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// Stays on and hurts whoever is in it: at once, and then again and again. Whoever has left it is hurt at once the next time. An heir says
/// in each physics step who that is.
/// </summary>
public abstract class AEnemyBeam : Component, IDanger
{
    /// <summary>Seconds by which steps may miss an interval.</summary>
    const float Tolerance = 0.001f;

    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _enemyID;
    [Inject] readonly EnemyBlueprint _enemies;

    float _left;

    public virtual DangerArea? Danger => DangerArea.Of(Object.Get<Collider>());

    /// <summary>Seconds between two hits.</summary>
    protected virtual float Interval => 1 / Record.FireRate;

    protected EnemyRecord Record => _enemies[_enemyID];

    /// <param name="victim">Null while nobody is in it.</param>
    protected void Burn(ICombat? victim)
    {
        _left = victim is null ? 0 : _left - GameTime.StepLength;
        if (victim is null || _left > Tolerance) return;
        victim.TakeDamage(new DamageInfo(_enemies.GetDamage(_enemyID), 0, WMGunType.Neutral));
        _left = Interval;
        OnBurnt();
    }

    /// <summary>With each hit.</summary>
    protected virtual void OnBurnt()
    {
    }
}

/// <summary>A beam with a trigger. It is on while its object is.</summary>
public class PersistLaserWithCharge : AEnemyBeam
{
    /// <summary>World units: how far away the squad may be, and how high it is struck.</summary>
    const float Reach = 50, Height = 0.5f;

    [Setting("Seconds between two hits.")] float _damageInterval = 0.25f;
    [Setting("The beam.")] Particles _laserParticle;
    [Setting("Where it strikes the squad.")] SceneObject? _hitEffect;
    [Setting("As the squad gets into it.")] Calls _onContactPlayerEvent = new();
    [Inject] readonly PlayerTransform _squad;

    ICombat? _victim;

    protected override float Interval => _damageInterval;

    public void ForceDisable() => Object.Hide();

    protected override void OnEnabled() => _laserParticle.Play();

    protected override void OnDisabled()
    {
        Leave();
        _laserParticle.Stop();
    }

    protected override void OnStep()
    {
        Burn(_victim);
        if (_victim is not null && _hitEffect is not null) ShowHit(_hitEffect);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.IsSquad()) return;
        _victim = contact.Other.Object.GetAbove<ICombat>();
        _onContactPlayerEvent.Run();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.IsSquad()) Leave();
    }

    void Leave()
    {
        _victim = null;
        _hitEffect?.Hide();
    }

    /// <summary>On the side of the squad that looks to the middle of the beam.</summary>
    void ShowHit(SceneObject effect)
    {
        var from = Transform.Position.Flat();
        var way = (_squad.Squad.Position.Flat() - from).Normal();
        if (!World.Physics.Ray(from, way, Reach, 1 << Layers.Player, out var hit)) return;
        effect.Transform.Position = hit.Point.At(-Height);
        effect.Show();
    }
}

/// <summary>A beam between two places, which whoever switches it on may move.</summary>
public sealed class EnemyControllableLaser : AEnemyBeam
{
    const float Radius = 0.3f;

    [Setting("What is seen of it, one world unit long.", Required = true)] Transform _laserTransform;
    [Setting("At its start.")] Particles? _startParticle;
    [Setting("At its end.")] Particles? _trailParticle;
    [Setting("It ends at what it hits.")] bool _trailOnHitPoint;
    [Setting("Layers that it hits, as a mask.")] int _targetLayer = 1 << Layers.Player;

    Vector3 _startPos, _endPos;
    bool _running;

    public override DangerArea? Danger => _running ? new DangerArea(_startPos.Flat(), _endPos.Flat(), Radius, HurtsInPassing: true) : null;

    public void StartLaser(Vector3 startPos, Vector3 endPos)
    {
        Repositioning(startPos, endPos);
        _running = true;
        _laserTransform.Object.Show();
        _startParticle?.Play();
        _trailParticle?.Play();
    }

    public void Repositioning(Vector3 startPos, Vector3 endPos) => (_startPos, _endPos) = (startPos, endPos);

    public void StopLaser()
    {
        _running = false;
        _laserTransform.Object.Hide();
        _startParticle?.Stop();
        _trailParticle?.Stop();
        Burn(null);
    }

    protected override void OnCreated() => _laserTransform.Object.Hide();

    protected override void OnStep()
    {
        if (!_running) return;
        var way = (_endPos - _startPos).Flat();
        bool isHit = World.Physics.CircleCast(_startPos.Flat(), Radius, way.Normal(), way.Length(), _targetLayer, out var hit);
        Burn(isHit ? hit.Collider.TryGetComponent<ICombat>() : null);
        var end = isHit && _trailOnHitPoint ? hit.Point.At(0) : _endPos;
        Beams.Span(_laserTransform, _laserTransform, _startPos, end);
        _startParticle?.Transform.Position = _startPos;
        _trailParticle?.Transform.Position = end;
    }
}
