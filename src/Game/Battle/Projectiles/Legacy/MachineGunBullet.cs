namespace Drellix.Game.Battle.Projectiles;

/// <summary>One that flies on sends parts aslant from each thing that it hits.</summary>
public sealed class MachineGunBullet : PlayerBullet
{
    [Setting("Degrees to each side.")] float _angleSplit = 20;

    protected override void SpawnSplitBullet() => SplitToSides(_splitBullet, _angleSplit);
}
