/*
 * Single steps of a script. Three do their work at once in Do: they choose between two sets of
 * calls, cut another action short, or place the barrels of a gun. The last one looks at an
 * animator in each step and ends when the state is far enough.
 */
namespace Drellix.Game.Battle.Actions;

/// <summary>Does one thing or another.</summary>
public sealed class BranchInvokeWithConditionAction : AInstantAction
{
    [Setting] ACondition _condition;
    [Setting("The condition holds.")] Calls _eventTrue = new();
    [Setting("It does not.")] Calls _eventFalse = new();

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        // The condition gets the signal bus here, before Do asks it.
        _condition.Init(signalBus);
    }

    protected override void Do()
    {
        var calls = _condition.IsFilled() ? _eventTrue : _eventFalse;
        calls.Run();
    }
}

/// <summary>Cuts an action short that runs others together.</summary>
public sealed class ForceEndRunningAction : AInstantAction
{
    [Setting] ABaseAction _targetAction;
    [Setting("If it was running.")] Calls _additionalInvokeOnForceEnd = new();

    protected override void Do()
    {
        // An action that does not run is left alone, and the additional calls are skipped too.
        if (!_targetAction.IsRunning) return;
        _targetAction.ForceEndDispose();
        _additionalInvokeOnForceEnd.Run();
    }
}

/// <summary>Spreads the muzzles of a gun over an arc, one world unit from its middle.</summary>
public sealed class RandomBarrelPositionAction : AInstantAction
{
    [Setting("The middle; the arc lies ahead of it.")] Transform _forwardPivot;
    [Setting(Required = true)] Transform[] _barrels = [];
    [Setting("Degrees of the arc.")] float _range = 50;

    protected override void Do()
    {
        var ahead = _forwardPivot.Forward;
        for (int i = 0; i < _barrels.Length; i++)
        {
            // Spreads them evenly from minus half the range to plus half: three barrels and 50
            // degrees give -25, 0 and 25. A single one stays in the middle, as the division would
            // be by zero.
            float turn = _barrels.Length > 1 ? _range * ((float)i / (_barrels.Length - 1) - 0.5f) : 0;
            // Only the flat part is brought to length one and turned; the height of the direction
            // is put back afterwards.
            _barrels[i].Position = _forwardPivot.Position + ahead.Flat().Normal().Turned(turn).At(ahead.Z);
        }
    }
}

/// <summary>Waits until an animation has come far enough.</summary>
public sealed class WaitAnimationProgressAction : ANormalAction
{
    [Setting] Animator _animator;
    [Setting] int _layer;
    [Setting("The state.")] string _stateName = "";
    [Setting("Share of its present loop, 0 to 1.")] float _normalizedTime = 0.5f;

    protected override void Step()
    {
        var state = _animator.State(_layer);
        // The name is compared too, so progress in another state does not count. At least, not
        // exactly, as a step can jump past the value.
        if (state.Name == _stateName && state.Progress >= _normalizedTime) End();
    }
}
