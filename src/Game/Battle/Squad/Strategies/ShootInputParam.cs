namespace Drellix.Game.Battle.Squad;

/// <summary>What a gun tells its strategies once.</summary>
/// <param name="barrel">The muzzle; it looks where shots go.</param>
/// <param name="mainBullet">Of the gun's own first strategy; only for those of weapon mods.</param>
/// <param name="processor">Null for guns that are none of a vehicle.</param>
/// <param name="gunRoot">From where targets are looked for.</param>
public readonly record struct ShootInputParam(
    PlayerShooterInfo shooterInfo, Transform barrel, SceneObject? mainBullet, GunProcessor? processor, Transform? gunRoot);
