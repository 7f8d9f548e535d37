namespace Drellix.Game.Battle.Units;

/// <summary>A soldier whom the squad's vehicle touches is run over: he is knocked out and thrown out of the way.</summary>
public sealed class SoldierKnockBackListener : Component
{
    const string Sound = "human_impact";

    [Setting] BaseEnemy _base;
    [Setting("Throws him.")] EnemyMovementNonAction _knockBackMovement;
    [Setting("Seconds of the throw.")] float _knockBackTime = 0.2f;
    [Inject] readonly SignalBus _signalBus;

    bool _knocking;

    protected override void OnDisabled() => _knocking = false;

    protected override void OnCollisionEnter(Contact contact) => Touch(contact.Other);

    protected override void OnTriggerEnter(Contact contact) => Touch(contact.Other);

    void Touch(Collider other)
    {
        if (_knocking || _base.IsDestroyed() || !other.IsSquad()) return;
        if (other.TryGetComponent<PlayerCombat>() is null) return;
        _base.KnockOut();
        if (_base.IsDestroyed()) _signalBus.Fire<EnemyKnockBackSignal>();
        World.Shakes.Short3D(0.4f, 15, 2);
        AudioManager.Play2DSfx(Sound);
        StartRoutine(KnockBack());
    }

    IEnumerator<Wait> KnockBack()
    {
        _knocking = true;
        _signalBus.Fire<RammedEnemySignal>();
        // Who is only down for a moment rests meanwhile. The script of a dead one has its own end.
        bool isResting = !_base.IsDestroyed();
        if (isResting) _base.ForceStopActions();
        _knockBackMovement.Execute();
        yield return Wait.StepSeconds(_knockBackTime);
        _knockBackMovement.End();
        if (isResting) _base.ForceStartActions();
        _knocking = false;
    }
}
