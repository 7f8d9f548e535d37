namespace Drellix.Game.Battle.Units;

/// <summary>Clears the unit away at the end of its fall, and leaves a sign where there is room for one.</summary>
public sealed class EnemyDeadSMB : StateBehaviour
{
    public const string Headstone = "headstone";

    const float End = 0.95f;

    /// <summary>World units. Rocks and trees are wider than what stops wheels there.</summary>
    const float SignRoom = 0.5f, RockRoom = 1.2f;

    const int Walls = LevelServices.RAYCAST_OBSTACLE_N_CONSTRUCT | 1 << Layers.HighBlock | 1 << Layers.Water;

    public override void OnFrame(in StateInfo state)
    {
        if (state.Time <= End || Animator.Object.GetAbove<BaseEnemy>() is not { } unit || !unit.IsDestroyed()) return;
        var place = unit.Transform.Position;
        if (IsFree(place, SignRoom, Walls) && IsFree(place, RockRoom, 1 << Layers.PathBlock)) PoolServices.SpawnObject(Headstone, place);
        PoolServices.DeSpawnEnemy(unit.Object, destroyIfNotPooled: true);
    }

    bool IsFree(Vector3 place, float room, int layers)
    {
        Span<CastHit> hits = [default];
        return Animator.World.Physics.CircleOverlap(place.Flat(), room, layers, hits, triggers: false) == 0;
    }
}
