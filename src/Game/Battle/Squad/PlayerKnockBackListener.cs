/*
 * Handles one ram at a time. OnCollisionEnter starts KnockBack, or puts the contact in _waiting
 * while _knocking is set; OnStep starts the next one from there once it is cleared. KnockBack
 * hurts both sides, pushes the squad away and shields it, then undoes the push, the shield and the
 * change of layer. _knocking covers the push and the time without harm after it, with the defaults
 * 0.7 + 0.3 = 1 second.
 */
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

    /// <summary>What was rammed during a push, each as long as it is touched.</summary>
    readonly List<(AssaultKnockBackListener Listener, Vector2 Normal)> _waiting = [];

    bool _knocking;

    /// <summary>
    /// True while neither a push nor the safe time after it runs, so a new ram can take effect at
    /// once.
    /// </summary>
    public bool IsCoolDown => !_knocking;

    protected override void OnCollisionEnter(Contact contact)
    {
        if (contact.Other.TryGetComponent<AssaultKnockBackListener>() is { IsActive: true } listener)
        {
            if (_knocking) _waiting.Add((listener, contact.Normal));
            else StartRoutine(KnockBack(listener, contact.Normal));
        }
        // Reached with each contact, also during a push and without an active listener.
        contact.Other.TryGetComponent<IKnockBack>()?.KnockBack();
    }

    protected override void OnCollisionExit(Contact contact)
    {
        // What is no longer touched must not throw the squad back later, so its waiting entry
        // goes.
        if (contact.Other.TryGetComponent<AssaultKnockBackListener>() is { } left) _waiting.RemoveAll(each => each.Listener == left);
        _movement.StopVelocity();
    }

    protected override void OnStep()
    {
        if (_knocking || _waiting.Count == 0) return;
        var (listener, normal) = _waiting[0];
        _waiting.RemoveAt(0);
        // The listener may have become inactive while it waited; then it is dropped without a
        // push.
        if (listener.IsActive) StartRoutine(KnockBack(listener, normal));
    }

    IEnumerator<Wait> KnockBack(AssaultKnockBackListener listener, Vector2 normal)
    {
        World.Shakes.Short3D(0.4f, 15, 3);
        listener.TakeDame(_stats.CurrentTotalStats.contactDamage.Value, _stats.CurrentTotalStats.damageClass);
        float damage = _filter.PlayerGetFilteredContactDamage(listener.CaughtDamage);
        float percent = _filter.PlayerGetFilteredContactDamageByHpPercent(listener.CaughtDamageByHpPercent);
        // Comes before Hold, since the defence would otherwise keep this damage away too.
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
