namespace Drellix.Game.Battle.Level;

/// <summary>A trap: its spikes come out once the squad is on it. Who comes back later sets it off again.</summary>
public sealed class SpikeFloor : ColliderTrigger, IDanger
{
    [Setting] Spike _spike;
    [Setting("Seconds before they come out.")] float _delayStart = 0.7f;
    [Setting("Seconds that they stay out.")] float _activatedTime = 1;
    [Setting("As it is set off.")] Calls _onWarn = new();

    bool _isActivating;

    public DangerArea? Danger => _isActivating ? DangerArea.Of(Get<Collider>()) : null;

    public override void OnTrigger()
    {
        if (!_isActivating) StartRoutine(Snap());
    }

    /// <summary>One that was hidden in between is ready again.</summary>
    protected override void OnDisabled()
    {
        base.OnDisabled();
        _isActivating = false;
    }

    IEnumerator<Wait> Snap()
    {
        _isActivating = true;
        _onWarn.Run();
        if (_delayStart > 0) yield return Wait.StepSeconds(_delayStart);
        _spike.Active();
        yield return Wait.StepSeconds(_activatedTime);
        _spike.DeActive();
        _isActivating = false;
    }
}
