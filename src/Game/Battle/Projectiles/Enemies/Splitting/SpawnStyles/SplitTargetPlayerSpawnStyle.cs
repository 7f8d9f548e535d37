namespace Drellix.Game.Battle.Projectiles;

/// <summary>One child, at the squad.</summary>
public sealed class SplitTargetPlayerSpawnStyle : ASpawnedStyle
{
    [Inject] readonly PlayerTransform _playerTransform;

    public override List<SpawnedBulletInfo> GetInfoToSpawn(float parentAngle)
    {
        Result.Clear();
        Add(VlyUtil.GetAngleFromTwoPosition(Transform.Position, _playerTransform.GetPosition) - parentAngle);
        return Result;
    }
}
