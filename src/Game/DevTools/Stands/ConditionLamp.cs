/*
 * Gives its condition the signal bus at the start, then shows or hides the flame each step by what
 * IsFilled returns.
 */
namespace Drellix.Game.DevTools.Stands;

/// <summary>Burns while a condition holds.</summary>
public sealed class ConditionLamp : Component
{
    [Setting] ACondition _condition;
    [Setting("What burns.")] SceneObject _flame;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnStarted() => _condition.Init(_signalBus);

    protected override void OnStep() => _flame.SetActive(_condition.IsFilled());
}
