namespace Drellix.Game.Battle.Level;

/// <summary>Says where a fire may break out.</summary>
[Partner]
public abstract class AEffectSpawner : Component
{
    public abstract void SpawnEffectAt(SceneObject effect, Vector3 position);

    protected static void Spawn(SceneObject effect, Vector3 position) => PoolServices.SpawnEffect(effect, position, GameServices.RotIdentity);
}

/// <summary>Not where a layer is, such as water.</summary>
public sealed class IgnoreLayerEffectSpawner : AEffectSpawner
{
    const float Touch = 0.01f;

    [Setting("Layers on which no fire breaks out, as a mask.")] int _ignoreLayer = 1 << Layers.Obstacle;

    public override void SpawnEffectAt(SceneObject effect, Vector3 position)
    {
        if (!World.Physics.Ray(position.Flat(), Vector2.UnitY, Touch, _ignoreLayer, out _)) Spawn(effect, position);
    }
}

/// <summary>On the nearest place where one can go.</summary>
public sealed class NavMeshLandingEffectSpawner : AEffectSpawner
{
    public override void SpawnEffectAt(SceneObject effect, Vector3 position) => Spawn(effect, World.Paths.Nearest(position)?.Position ?? position);
}
