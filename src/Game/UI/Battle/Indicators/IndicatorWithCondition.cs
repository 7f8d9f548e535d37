/*
 * Switches an indicator target on and off by two conditions, which get the signal bus on creation
 * and are then polled in OnStep. The flag _isActivated decides which of them is asked, so at most
 * one switch happens in a step.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>Shows the sign of a thing from one condition on, until another one holds.</summary>
public sealed class IndicatorWithCondition : Component
{
    [Setting] IndicatorTarget _indicatorTarget;
    [Setting] ACondition _activateCondition;
    [Setting] ACondition _deactivateCondition;
    [Inject] readonly SignalBus _signalBus;

    bool _isActivated;

    protected override void OnCreated()
    {
        _activateCondition.Init(_signalBus);
        _deactivateCondition.Init(_signalBus);
    }

    /// <summary>
    /// Once enabled again it counts as not activated, so the activating condition is asked first.
    /// </summary>
    protected override void OnDisabled() => _isActivated = false;

    protected override void OnStep()
    {
        if (_isActivated && _deactivateCondition.IsFilled())
        {
            _indicatorTarget.Off();
            _isActivated = false;
        }
        else if (!_isActivated && _activateCondition.IsFilled())
        {
            _indicatorTarget.Show();
            _isActivated = true;
        }
    }
}
