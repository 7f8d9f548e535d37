namespace Drellix.Game.Battle.Strategies;

/// <summary>Small fans all around a gun that turns.</summary>
public class SpiralGunShotStrategy : ASingleShootStrategy<VlySpiralMultiCustomAngleShot>;
