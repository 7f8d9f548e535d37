/*
 * Deals damage over time to those inside a trigger. ShootBullet switches the collider on, the
 * trigger events keep _combats as the list of those inside, and OnStep hurts them once in each
 * _damagePeriod. StopShoot only limits the time left; GoOut ends the burning, when that time is
 * over or the component is disabled.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A flame that stays on: it hurts whoever stands in it, again and again. How long its fire is seen does not count.</summary>
public sealed class FlameStream : Component
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _enemyId;
    [Setting("What is seen of it.")] Particles _stream;
    [Setting("Carries the trigger.")] Collider _collide;
    [Setting("Seconds between two hits.")] float _damagePeriod = 0.2f;
    [Setting("Seconds for which it burns on when it stops, about as long as its last fire is seen.")] float _burnOut = 0.5f;
    [Setting(Names = "Sound")] string _flameSfx = "";
    [Inject] readonly EnemyBlueprint _enemies;

    readonly List<ICombat> _combats = [];
    float _timer, _left;

    public void ShootBullet()
    {
        _stream.Play();
        _collide.Enabled = true;
        // Infinity less a step is still infinity, so it burns until StopShoot sets a limit.
        _left = float.PositiveInfinity;
        if (_flameSfx.Length > 0) AudioManager.Play2DSfx(_flameSfx);
    }

    public void StopShoot()
    {
        _stream.Stop();
        // A second stop cannot prolong the fire: with 0.2 s left it stays 0.2, not 0.5.
        _left = MathF.Min(_left, _burnOut);
    }

    protected override void OnCreated() => _collide.Enabled = false;

    protected override void OnDisabled() => GoOut();

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.TryGetComponent<ICombat>() is { } combat && !_combats.Contains(combat)) _combats.Add(combat);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.TryGetComponent<ICombat>() is { } combat) _combats.Remove(combat);
    }

    protected override void OnStep()
    {
        _left -= GameTime.StepLength;
        // Checked before the damage: GoOut empties the list, so the step that ends the fire hurts
        // nobody.
        if (_collide.Enabled && _left <= 0) GoOut();
        // Runs down with nobody inside too, so leaving and coming back does not bring the next hit
        // forward.
        _timer = MathF.Max(0, _timer - GameTime.StepLength);
        if (_timer > 0 || _combats.Count == 0) return;
        _timer = _damagePeriod;
        float damage = _enemies.GetDamage(_enemyId);
        // Whoever it hurts may put it out.
        for (int i = _combats.Count - 1; i >= 0; i--)
            if (i < _combats.Count) _combats[i].TakeDamage(new DamageInfo(damage, 0, WMGunType.Neutral));
    }

    /// <summary>A collider that is switched off hears of nobody who leaves it.</summary>
    void GoOut()
    {
        _combats.Clear();
        _collide.Enabled = false;
    }
}
