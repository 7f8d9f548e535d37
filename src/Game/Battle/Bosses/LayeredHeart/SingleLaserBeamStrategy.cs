namespace Drellix.Game.Battle.Bosses;

/// <summary>One beam that is on until the order ends.</summary>
public sealed class SingleLaserBeamStrategy : ALaserBeamStrategy
{
    [Setting("It is hidden at first.", Required = true)] PersistLaserWithCharge _laser1;

    protected override void SetBeams(bool isOn) => _laser1.Object.SetActive(isOn);
}
