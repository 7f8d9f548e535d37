/*
 * Counts down step by step while the vehicle is active and casts the damage buff at each beat,
 * then ends it as the vehicle leaves.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Shields raise the damage, as many as there are at each beat.</summary>
public sealed class ApparitionPassive4() : AVehicleActivePassive(VehicleConstants.APPARITION, 4)
{
    const int DamageBuff = 89;

    [Setting] MainApparitionAbility _apparitionAbility;
    [Setting("Seconds from one beat to the next.")] float _betweenTime = 3;
    [Inject] readonly DrellixPlayer _drellixPlayer;

    float _counter;

    protected override void ActiveVehicle()
    {
    }

    protected override void DeActiveVehicle() => _drellixPlayer.EndBuff(DamageBuff);

    protected override void OnStep()
    {
        if (!IsActive) return;
        _counter -= GameTime.StepLength;
        // Without shields the counter stays spent, so the first new shield brings the buff at the
        // next step.
        if (_counter > 0 || _apparitionAbility.CountShield == 0) return;
        // Set, not added to, so that a long wait without shields is not made up by several casts
        // in a row.
        _counter = _betweenTime;
        _drellixPlayer.AddBuff(DamageBuff, null, _drellixPlayer);
    }
}
