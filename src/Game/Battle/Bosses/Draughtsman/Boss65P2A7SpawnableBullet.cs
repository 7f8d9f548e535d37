namespace Drellix.Game.Battle.Bosses;

/// <summary>Lands, and its children come out one after the other. They go on coming when it is gone, up to the end of the battle.</summary>
public sealed class Boss65P2A7SpawnableBullet : SpawnableCoroutineBezierBullet
{
    [Setting("Seconds before the first child.")] float _firstBulletExplode = 0.4f;
    [Setting("Seconds before each other one.")] float _eachBulletExplode = 0.3f;

    public override void SpawnBullet()
    {
        if (_toSpawnBullet is null || _spawnedStyle?.GetInfoToSpawn(MAngle) is not { } infos) return;
        var children = infos.ConvertAll(info =>
            (SeenPlace.WithZ(0) + info.localOffsetPos.Flat().Turned(MAngle).At(info.localOffsetPos.Z), MAngle + info.offsetAngle));
        VlyBulletManager.Instance.StartRoutine(SpawnInTurn(_toSpawnBullet, children));
    }

    IEnumerator<Wait> SpawnInTurn(SceneObject template, List<(Vector3 Place, float Angle)> children)
    {
        for (int i = 0; i < children.Count; i++)
        {
            yield return Wait.StepSeconds(i == 0 ? _firstBulletExplode : _eachBulletExplode);
            if (LevelManager.Instance.IsOver) yield break;
            if (PoolServices.SpawnBullet(template, children[i].Place) is not EnemySpawnedBullet child) continue;
            child.MAngle = children[i].Angle;
            child.CustomShot();
        }
    }
}
