namespace Drellix.Game.Battle.Projectiles;

/// <summary>
/// The bullet bursts into pieces: each flies at its target, or evenly around it without one. Numbers of the row: how many, then how
/// many beyond each rate of fire; the damage of a piece in percent, then those rates.
/// </summary>
public abstract class ASplitIntoPieces(WMContactModifierRecord record, SquadStats squad) : ASplitOnContact(record)
{
    float _damageDealInpercent = record.FloatArr[0];

    public override void ParseLevelData(float[] datas) => _damageDealInpercent = datas[0];

    public int GetSpawnNum()
    {
        int count = Record.IntArr[0];
        float attackSpeed = squad.CurrentTotalStats.attackSpeed.Value;
        for (int i = 1; i < Record.IntArr.Length && attackSpeed > Record.FloatArr[i]; i++) count = Record.IntArr[i];
        return count;
    }

    protected abstract SceneObject PieceOf(AWMPlayerBullet bullet);

    protected abstract Vector3 StartOf(in BulletContactParam param);

    /// <summary>Where a piece that starts there lies on the map.</summary>
    protected virtual Vector2 OnMap(Vector3 start) => start.Flat();

    protected override void Process(in BulletContactParam param)
    {
        if (_owner is ISplitPiece || param.TriggerCollider is not { } collider) return;
        Spare(collider);
        int count = GetSpawnNum();
        var heading = _owner.GetMoveTransform().Up.Flat().Turned(World.Current.Random.Range(0, 360)) * GameServices.HalfPlayerSize;
        for (int i = 0; i < count; i++) Shoot(Aimed(GetTrajectoryParam(StartOf(param), heading.Turned(i * 360f / count))), collider);
    }

    /// <summary>Most pieces do not turn in flight.</summary>
    TrajectoryParam Aimed(TrajectoryParam param)
    {
        if (param.target is { } target) param.shootDirection = Heading.OfShot((target.Position.Flat() - OnMap(param.startPosition)).At(0));
        return param;
    }

    void Shoot(in TrajectoryParam param, Collider source)
    {
        if (PoolServices.SpawnPlayerBullet(PieceOf(_owner), param.startPosition, param.shootDirection) is not { } piece) return;
        ((ISplitPiece)piece).SetException(source.Object.Id);
        piece.ScaleDamage(_damageDealInpercent);
        piece.Shoot(param, null, null);
    }
}

public sealed class WMSplitOnContact(WMContactModifierRecord record, SquadStats squad, SplitPieces pieces) : ASplitIntoPieces(record, squad)
{
    protected override SceneObject PieceOf(AWMPlayerBullet bullet) => pieces.PieceOf<WMSplitSpawnedBullet>(bullet);

    protected override Vector3 StartOf(in BulletContactParam param) => _owner.GetMoveTransformPosition();
}

public sealed class WMSplitRayOnContact(WMContactModifierRecord record, SquadStats squad, SplitPieces pieces) : ASplitIntoPieces(record, squad)
{
    protected override SceneObject PieceOf(AWMPlayerBullet bullet) => pieces.PieceOf<WMSplitSpawnedRay>(bullet);

    protected override Vector3 StartOf(in BulletContactParam param) => param.PointContact;

    /// <summary>Rays hit what is seen below them.</summary>
    protected override Vector2 OnMap(Vector3 start) => _owner is ARayBullet ray ? ray.Project(start) : base.OnMap(start);
}
