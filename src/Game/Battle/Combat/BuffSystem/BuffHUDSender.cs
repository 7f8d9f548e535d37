namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>Shows an icon among those of the buffs for something that is no buff of the tables.</summary>
public sealed class BuffHUDSender(SignalBus signalBus, BuffHUDType buffHUDType)
{
    readonly ActiveBuffSignal _activeBuffSignal = new() { ID = (int)buffHUDType, BuffHUDType = buffHUDType };
    readonly BuffCountDownSignal _buffCountDownSignal = new() { ID = (int)buffHUDType };

    public void FireActiveBuffSignal() => signalBus.Fire(_activeBuffSignal);

    /// <param name="timeRemaining">Seconds; 0 or less takes the icon away.</param>
    public void FireCountDownSignal(float timeRemaining, int stackCount)
    {
        (_buffCountDownSignal.timeRemaining, _buffCountDownSignal.stackCount) = (timeRemaining, stackCount);
        signalBus.Fire(_buffCountDownSignal);
    }
}
