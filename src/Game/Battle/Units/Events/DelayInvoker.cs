namespace Drellix.Game.Battle.Units;

/// <summary>Does something some time after it was called.</summary>
public sealed class DelayInvoker : Component
{
    [Setting("Seconds.")] float _delayInvokeTime;
    [Setting] Calls _onDelayFinish = new();

    public void DelayInvoke()
    {
        if (_delayInvokeTime <= 0) _onDelayFinish.Run();
        else Later(Wait.Seconds(_delayInvokeTime), _onDelayFinish.Run);
    }
}
