/*
 * Fires the clone signal with true when a run begins and with false when it finishes, while a
 * second grant in between only restarts the clock and fires nothing.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Each drone gets a clone.</summary>
public sealed class DroneUpgradePower : AStatPower
{
    readonly PlayerCloneDroneSignal _playerCloneDroneSignal = new();

    public override void ApplyEffect() => RunFor(_powerTime);

    public override void ApplyUpgradeEffect() => RunFor(_powerTime);

    protected override void Begin() => Clone(true);

    protected override void Finish() => Clone(false);

    void Clone(bool isOn)
    {
        _playerCloneDroneSignal.clone = isOn;
        _signalBus.Fire(_playerCloneDroneSignal);
    }
}
