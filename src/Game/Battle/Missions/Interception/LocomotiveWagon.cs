namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>The engine of the train. Nothing hurts it; when the mission is won, its script comes to its ending act.</summary>
public sealed class LocomotiveWagon : BaseEnemy
{
    [Setting] ActsControl _script;
    [Setting("The coupling of the first wagon.")] public Transform TailPivot { get; private set; }
    [Inject] readonly SignalBus _bus;

    public override void TakeDamage(DamageInfo damage)
    {
    }

    public override void TakeAffectDamage(DamageInfo damage)
    {
    }

    public override void KnockOut()
    {
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Object.Hide();
        _bus.Subscribe<LevelStateChangedSignal>(OnStateChange);
    }

    void OnStateChange(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Victory) _script.ForceTakeEndAction();
    }
}
