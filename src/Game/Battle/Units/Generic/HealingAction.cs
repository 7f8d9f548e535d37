namespace Drellix.Game.Battle.Units;

/// <summary>Repairs a gun that was destroyed, which turns back to its rest meanwhile.</summary>
public sealed class HealingAction : HealingOverTimeAction
{
    /// <summary>Share of its way back that it turns in a physics step.</summary>
    const float GunReturn = 0.02f;

    [Setting("Goes back to its rest.")] Transform _gunRig;

    Quaternion _originRotation;

    protected override void OnStarted() => _originRotation = _gunRig.LocalRotation;

    protected override void Step()
    {
        _gunRig.LocalRotation = Quaternion.Slerp(_gunRig.LocalRotation, _originRotation, GunReturn);
        base.Step();
    }
}
