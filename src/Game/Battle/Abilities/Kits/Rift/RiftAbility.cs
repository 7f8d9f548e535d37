/*
 * Opens a ring of gates around the vehicle when the skill starts, then turns and moves it in every
 * world step until its time runs out. The time follows the skill's timer while the skill is on,
 * and is counted down here after that.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Opens gates that circle the squad until their time is over, whoever drives by then.</summary>
public sealed class RiftAbility : NewVehicleAbility
{
    [Setting("Template of a gate.")] SceneObject _riftGatePrefab;
    [Setting("Where a gate closes.", PlaysOnce = true)] SceneObject? _endEffect;
    [Setting(Names = "Sound")] string _sfxActivate = "";

    readonly SpinningRing _gates = new();
    float _timeLeft, _angle;

    public override int VehicleID => VehicleConstants.RIFT;

    public int TotalGates { get; set; }

    /// <param name="amount">Seconds.</param>
    public void AddConfigTimeAbility(float amount) => FullTime += amount;

    /// <summary>
    /// This assigns, so it has to run before a passive adds gates, or theirs would be lost.
    /// </summary>
    protected override void SetUpConfigAbility() => TotalGates = _skillStaticConfigs.RiftGateAtStart;

    protected override void OnCreated()
    {
        base.OnCreated();
        World.Streams.EveryStep.Listen(this, _ => LeadGates());
    }

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        // Gates left from the last use go first, so rings do not pile up.
        _gates.Close(_endEffect);
        _angle = 0;
        _gates.Open(_riftGatePrefab, TotalGates, Transform.Position, _skillStaticConfigs.RiftGateRangeSpawn, _angle);
        if (_sfxActivate.Length > 0) AudioManager.Play2DSfx(_sfxActivate);
    }

    /// <summary>A swap leaves them open.</summary>
    protected override void OnDeActiveAbility()
    {
        base.OnDeActiveAbility();
        // After a swap the object is no longer active, and LeadGates closes the gates later.
        if (Object.IsActive) _gates.Close(_endEffect);
    }

    void LeadGates()
    {
        if (_gates.Things.Count == 0) return;
        // The last value of the timer carries over: swapped out with 3 seconds left, the gates
        // stay 3 more.
        _timeLeft = IsActive ? Timer : _timeLeft - GameTime.StepLength;
        _angle += _skillStaticConfigs.RiftGateRotateSpeed * GameTime.StepLength;
        if (_timeLeft > 0) _gates.Place(Transform.Position, _skillStaticConfigs.RiftGateRangeSpawn, _angle);
        else _gates.Close(_endEffect);
    }
}
