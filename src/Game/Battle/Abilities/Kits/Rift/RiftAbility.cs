namespace Drellix.Game.Battle.Abilities;

/// <summary>Opens gates that circle the vehicle.</summary>
public sealed class RiftAbility : NewVehicleAbility
{
    [Setting("Template of a gate.")] SceneObject _riftGatePrefab;
    [Setting("Where a gate closes.", PlaysOnce = true)] SceneObject? _endEffect;
    [Setting(Names = "Sound")] string _sfxActivate = "";

    readonly SpinningRing _gates = new();
    float _angle;

    public override int VehicleID => VehicleConstants.RIFT;

    public int TotalGates { get; set; }

    /// <param name="amount">Seconds.</param>
    public void AddConfigTimeAbility(float amount) => FullTime += amount;

    protected override void SetUpConfigAbility() => TotalGates = _skillStaticConfigs.RiftGateAtStart;

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        _angle = 0;
        _gates.Open(_riftGatePrefab, TotalGates, Transform.Position, _skillStaticConfigs.RiftGateRangeSpawn, _angle);
        if (_sfxActivate.Length > 0) AudioManager.Play2DSfx(_sfxActivate);
    }

    protected override void UpdateAbility(float fixedDeltaTime)
    {
        _angle += _skillStaticConfigs.RiftGateRotateSpeed * fixedDeltaTime;
        _gates.Place(Transform.Position, _skillStaticConfigs.RiftGateRangeSpawn, _angle);
    }

    protected override void OnDeActiveAbility()
    {
        base.OnDeActiveAbility();
        _gates.Close(_endEffect);
    }
}
