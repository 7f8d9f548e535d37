namespace Drellix.Game.Battle.Level;

/// <summary>A bystander with a script of his own, which begins each time he appears. Nothing hits him.</summary>
public sealed class HumanDecor : Component
{
    [Setting] ActsControl _acts;
    [Setting("He goes on with what he did when he was last seen.")] bool _forceContinueAction;

    int _lastActionIndex;

    protected override void OnCreated() => _acts.Init();

    protected override void OnEnabled() => StartRoutine(Begin());

    protected override void OnDisabled() => _lastActionIndex = _acts.LoopActionIndex;

    IEnumerator<Wait> Begin()
    {
        yield return Wait.NextPlayedFrame;
        int index = _lastActionIndex;
        _acts.Begin();
        if (_forceContinueAction) _acts.ForceRunLoopActionAtIndex(index);
    }
}
