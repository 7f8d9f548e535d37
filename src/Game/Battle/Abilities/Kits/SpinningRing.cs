namespace Drellix.Game.Battle.Abilities;

/// <summary>Things that circle a vehicle, evenly apart. Their upward axis points away from it.</summary>
public sealed class SpinningRing
{
    readonly List<Transform> _things = new(8);

    public IReadOnlyList<Transform> Things => _things;

    /// <param name="radius">World units.</param>
    /// <param name="angle">Degrees of the first one from up, counter-clockwise.</param>
    public void Open(SceneObject template, int count, Vector3 centre, float radius, float angle)
    {
        for (int i = 0; i < count; i++)
        {
            float own = angle + i * 360f / count;
            _things.Add(PoolServices.SpawnObject(template, PlaceAt(own, centre, radius), Heading.OfShot(own)));
        }
    }

    /// <summary>In each physics step.</summary>
    public void Place(Vector3 centre, float radius, float angle)
    {
        for (int i = 0; i < _things.Count; i++)
        {
            float own = angle + i * 360f / _things.Count;
            if (_things[i].IsAlive()) _things[i].Place(PlaceAt(own, centre, radius), Heading.OfShot(own));
        }
    }

    /// <param name="effect">Where each of them was.</param>
    public void Close(SceneObject? effect)
    {
        foreach (var thing in _things)
        {
            if (!thing.IsAlive()) continue;
            if (effect is not null) PoolServices.SpawnEffect(effect, thing.Position, GameServices.RotIdentity);
            PoolServices.DeSpawnObject(thing.Object);
        }
        _things.Clear();
    }

    static Vector3 PlaceAt(float angle, Vector3 centre, float radius) => centre + (Angles.DirectionFromUp(angle) * radius).At(0);
}
