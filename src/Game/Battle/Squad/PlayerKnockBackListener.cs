namespace Drellix.Game.Battle.Squad;

/// <summary>Throws the squad back from what it rams. Both sides are hurt, and the squad is safe until it stands again.</summary>
public sealed class PlayerKnockBackListener : Component
{
    [Setting] PlayerMovement _movement;
    [Setting("Seconds without harm after the push.")] float _cooldownTime = 0.3f;
    [Setting("Seconds of the push.")] float _knockBackTime = 0.7f;
    [Setting("World units a second.")] float _knockBackSpeed = 8;
    [Setting] PlayerCombat _playerCombat;
    [Setting("Keeps harm away.")] FullDefensePower _defensePower;
    [Inject] readonly SquadStats _stats;
    [Inject] readonly IDamageFilter _filter;

    bool _knocking;

    /// <summary>What was rammed during a push, as long as it is touched.</summary>
    AssaultKnockBackListener? _waiting;
    Vector2 _waitingNormal;

    public bool IsCoolDown => !_knocking;

    protected override void OnCollisionEnter(Contact contact)
    {
        if (contact.Other.TryGetComponent<AssaultKnockBackListener>() is { IsActive: true } listener)
        {
            if (_knocking)
            {
                _waiting = listener;
                _waitingNormal = contact.Normal;
            }
            else StartRoutine(KnockBack(listener, contact.Normal));
        }
        contact.Other.TryGetComponent<IKnockBack>()?.KnockBack();
    }

    protected override void OnCollisionExit(Contact contact)
    {
        if (contact.Other.TryGetComponent<AssaultKnockBackListener>() is not null) _waiting = null;
        _movement.StopVelocity();
    }

    protected override void OnStep()
    {
        if (_knocking || _waiting is not { } listener) return;
        _waiting = null;
        StartRoutine(KnockBack(listener, _waitingNormal));
    }

    IEnumerator<Wait> KnockBack(AssaultKnockBackListener listener, Vector2 normal)
    {
        World.Shakes.Short3D(0.4f, 15, 3);
        listener.TakeDame(_stats.CurrentTotalStats.contactDamage.Value, _stats.CurrentTotalStats.damageClass);
        float damage = _filter.PlayerGetFilteredContactDamage(listener.CaughtDamage);
        float percent = _filter.PlayerGetFilteredContactDamageByHpPercent(listener.CaughtDamageByHpPercent);
        _playerCombat.TakeDamage(new DamageInfo(damage, percent, WMGunType.Neutral));

        _movement.StartMoveKnockBack(_knockBackSpeed, normal.At(0));
        _knocking = true;
        _defensePower.Hold();
        Object.Layer = Layers.PlayerFlickering;
        yield return Wait.StepSeconds(_knockBackTime);
        _movement.EndMoveKnockBack();
        yield return Wait.StepSeconds(_cooldownTime);
        _movement.StopVelocity();
        _knocking = false;
        _defensePower.Release();
        Object.Layer = Layers.Player;
    }
}
