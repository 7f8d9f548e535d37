namespace Drellix.Game.Battle.Projectiles;

/// <summary>The flame of an older gun of the squad: it burns all that stand in it.</summary>
public sealed class Flame : Component
{
    [Setting("What is seen of it.")] Particles _flameFX;
    [Setting("Carries the trigger.")] Collider _collider;
    [Setting("Seconds between two hits.")] float _damagePeriod = 0.2f;
    [Setting("Factor on the damage of the vehicle's shot.")] float _damageMultiply = 1;
    [Inject] readonly SquadStats _squad;
    [Inject] readonly PlayerBulletDebuff _deBuff;

    readonly List<Collider> _targets = [];
    float _untilHit;

    public bool IsShooting => _collider.Enabled;

    public void Shot()
    {
        _flameFX.Play();
        _collider.Enabled = true;
        _untilHit = _damagePeriod;
    }

    /// <summary>It burns on until its last particle is gone.</summary>
    public void StopShot() => _flameFX.Stop();

    protected override void OnCreated() => _collider.Enabled = false;

    protected override void OnDisabled() => GoOut();

    protected override void OnStep()
    {
        if (!_collider.Enabled) return;
        if (!_flameFX.IsPlaying)
        {
            GoOut();
            return;
        }
        _untilHit -= GameTime.StepLength;
        if (_untilHit > 0) return;
        _untilHit = _damagePeriod;
        for (int i = _targets.Count - 1; i >= 0; i--)
            if (i < _targets.Count) _squad.HitByShot(_targets[i], _damageMultiply, default, _deBuff);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.IsSquad() && contact.Other.TryGetComponent<ICombat>() is not null) _targets.Add(contact.Other);
    }

    protected override void OnTriggerExit(Contact contact) => _targets.Remove(contact.Other);

    /// <summary>A collider that is switched off hears of nobody who leaves it.</summary>
    void GoOut()
    {
        _collider.Enabled = false;
        _targets.Clear();
    }
}
