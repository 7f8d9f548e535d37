namespace Drellix.Game.Battle.Units;

/// <summary>One place of a marching formation, and the unit that keeps it.</summary>
public sealed class PatrolGridSlot
{
    PatrolMovement? _movement;

    public BaseEnemy? EnemyLink { get; private set; }

    public bool HasEnemy => EnemyLink is not null;

    /// <summary>Where the place is now.</summary>
    public Vector3 Pos { get; private set; }

    /// <summary>World units from the head of the formation: to the left, and back.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>The same as it was laid out.</summary>
    public Vector2 OriginOffset { get; init; }

    /// <summary>Nobody stands there at first.</summary>
    public bool Skip { get; init; }

    /// <summary>In a single file: the shares of the way at which the place begins and ends.</summary>
    public (float Min, float Max) Way { get; init; }

    public void SetEnemyLink(BaseEnemy? enemy)
    {
        EnemyLink = enemy;
        _movement = enemy?.Object.GetOrAdd<PatrolMovement>();
    }

    /// <summary>Puts the unit into its place.</summary>
    public void Place(Vector3 place, Vector3 way)
    {
        Pos = place;
        if (EnemyLink is not { } enemy) return;
        enemy.Transform.Position = place.WithZ(enemy.Transform.Position.Z);
        if (way.HasDirection()) enemy.RotateBody.Rotation = Heading.OfUnit(way);
    }

    /// <summary>From now on somebody else moves the unit.</summary>
    /// <param name="speed">World units a second.</param>
    /// <param name="isHidden">It appears when it is to march.</param>
    public void SetUp(float speed, bool useAStar, bool isHidden)
    {
        if (EnemyLink is not { } enemy) return;
        enemy.SetPatrolEnable(true, forceAggro: false);
        if (isHidden) enemy.Object.Hide();
        _movement!.Setup(speed, useAStar);
    }

    public void Run()
    {
        if (EnemyLink is not { } enemy) return;
        enemy.Object.Show();
        _movement!.Run();
    }

    public void UpdatePosition(Vector3 place)
    {
        Pos = place;
        _movement?.SetDestination(place);
    }

    /// <summary>The unit fights for itself again.</summary>
    public void FreeEnemy(bool forceAggro)
    {
        if (EnemyLink is not { } enemy) return;
        _movement!.End();
        SetEnemyLink(null);
        enemy.SetPatrolEnable(false, forceAggro);
    }
}
