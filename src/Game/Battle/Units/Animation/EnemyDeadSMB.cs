namespace Drellix.Game.Battle.Units;

/// <summary>Clears the unit away at the end of its fall, and leaves a sign.</summary>
public sealed class EnemyDeadSMB : StateBehaviour
{
    public const string Headstone = "headstone";

    const float End = 0.95f;

    public override void OnFrame(in StateInfo state)
    {
        if (state.Time <= End || Animator.Object.GetAbove<BaseEnemy>() is not { } unit || !unit.IsDestroyed()) return;
        PoolServices.SpawnObject(Headstone, unit.Transform.Position);
        PoolServices.DeSpawnEnemy(unit.Object, destroyIfNotPooled: true);
    }
}
