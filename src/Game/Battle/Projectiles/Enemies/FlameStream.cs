namespace Drellix.Game.Battle.Projectiles;

/// <summary>A flame that stays on: it hurts whoever stands in it, again and again.</summary>
public sealed class FlameStream : Component
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _enemyId;
    [Setting("What is seen of it.")] Particles _stream;
    [Setting("Carries the trigger.")] Collider _collide;
    [Setting("Seconds between two hits.")] float _damagePeriod = 0.2f;
    [Setting(Names = "Sound")] string _flameSfx = "";
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly EnemyBlueprint _enemies;

    readonly List<ICombat> _combats = [];
    float _timer;

    public void ShootBullet()
    {
        _stream.Play();
        _collide.Enabled = true;
        if (_flameSfx.Length > 0) AudioManager.Play2DSfx(_flameSfx);
    }

    /// <summary>It burns on until its last particle is gone.</summary>
    public void StopShoot() => _stream.Stop();

    protected override void OnCreated()
    {
        _collide.Enabled = false;
        _signalBus.Subscribe<PlayerDieSignal>(_combats.Clear);
    }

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
        if (_collide.Enabled && !_stream.IsPlaying) GoOut();
        _timer = MathF.Max(0, _timer - GameTime.StepLength);
        if (_timer > 0 || _combats.Count == 0) return;
        _timer = _damagePeriod;
        float damage = _enemies.GetDamage(_enemyId);
        // The loss of a vehicle empties the list.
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
