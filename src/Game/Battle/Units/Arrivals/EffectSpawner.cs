namespace Drellix.Game.Battle.Units;

/// <summary>Plays an effect at marked places, for events of animations.</summary>
public abstract class EffectSpawner : Component
{
    [Setting(PlaysOnce = true)] SceneObject _efx;
    [Setting("Size of the effect.")] float _scaleFactor = 1;

    protected abstract IEnumerable<Transform> Places { get; }

    public void Spawn()
    {
        foreach (var place in Places) PoolServices.SpawnEffect(_efx, place.Position, place.Rotation, _scaleFactor);
    }

    /// <summary>It goes along with its place.</summary>
    public void SpawnAtParent()
    {
        foreach (var place in Places) PoolServices.SpawnEffect(_efx, place.Position, place.Rotation, _scaleFactor).SetParent(place);
    }

    /// <param name="parent">The effect turns as this one does.</param>
    public void SpawnTo(Transform parent)
    {
        foreach (var place in Places) PoolServices.SpawnEffect(_efx, place.Position, parent.Rotation, _scaleFactor);
    }
}

/// <summary>At several places.</summary>
public sealed class HelicopterEffectSpawner : EffectSpawner
{
    [Setting(Required = true)] Transform[] _positionTransform = [];

    protected override IEnumerable<Transform> Places => _positionTransform;
}

/// <summary>At one place.</summary>
public sealed class ShootingEffectSpawner : EffectSpawner
{
    [Setting] Transform _positionTransform;

    protected override IEnumerable<Transform> Places => [_positionTransform];
}
