namespace Drellix.Game.Battle.Projectiles;

/// <summary>New bullets come out of one that hits. Each looks for a target of its own.</summary>
public abstract class ASplitOnContact(WMContactModifierRecord record) : AWMBulletContact(record)
{
    /// <summary>World units within which targets are looked for.</summary>
    const float SearchRange = 15;

    readonly EnemyExceptIDFinder _selector = new();

    public override void ResetOnSpawn() => _selector.ResetSelector();

    protected void Spare(Collider collider) => _selector.AddExceptionInstanceID(collider.Object.Id);

    protected TrajectoryParam GetTrajectoryParam(Vector3 start, Vector2 heading)
    {
        _selector.FindTarget(start + heading.At(0), SearchRange, LevelServices.RAYCAST_BLOCK_SIGHT_LAYER);
        var target = _selector.HasTarget ? _selector.Target : null;
        if (target is not null) _selector.AddExceptionInstanceID(target.Object.Id);
        return new TrajectoryParam { startPosition = start, shootDirection = Heading.OfShot(heading.At(0)), target = target };
    }
}

/// <summary>Two rockets fan out. Numbers of the row: the row of the preset bullet; their angle in degrees, their damage in percent.</summary>
public sealed class WMDefaultSplitClusterRocket(WMContactModifierRecord record, WMPresetBulletBlueprint presets) : ASplitOnContact(record)
{
    readonly SceneObject _splitRocketPrefab = World.Current.Content.Template(presets[record.IntArr[0]].BulletPath)!;
    float _damageInPercent = record.FloatArr[1];

    public override void ParseLevelData(float[] datas) => _damageInPercent = datas[0];

    protected override void Process(in BulletContactParam param)
    {
        if (param.TriggerCollider is not { } collider) return;
        Spare(collider);
        SpawnSingle(collider, Record.FloatArr[0]);
        SpawnSingle(collider, -Record.FloatArr[0]);
    }

    void SpawnSingle(Collider collider, float angle)
    {
        var param = GetTrajectoryParam(_owner.GetMoveTransformPosition(), _owner.GetMoveTransform().Up.Flat().Turned(angle));
        if (PoolServices.SpawnPlayerBullet(_splitRocketPrefab, param.startPosition, param.shootDirection) is not WMPresetBullet rocket) return;
        rocket.SetException(collider.Object.Id);
        rocket.Shoot(param, null, null);
        rocket.ActualBulletStat.ChangeDamageByApply(_owner.ActualBulletStat.Damage * _damageInPercent / 100);
    }
}
