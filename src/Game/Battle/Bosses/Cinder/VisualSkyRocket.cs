/*
 * Flies a pooled rocket along a curve of three points: the muzzle, a bend ahead of it and an end
 * high above the start. SetUpVisualShoot derives the first two and Shoot adds the end. Fly then
 * moves the rocket by physics steps and gives it back to the pool.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A rocket that only leaves: it bends upwards and is gone high above the arena.</summary>
public sealed class VisualSkyRocket : Component
{
    [Setting("Ways a second at first.")] float _speed = 10;
    [Setting("Change of this speed in a second.")] float _accelerate;
    [Setting("Where it is gone: below 0 is above the ground.")] float _threshHoldZ = -100;
    [Setting("World units that it flies ahead before it bends.")] float _linearDistanceP1 = 3;
    [Setting("It ends a little aside.")] bool _randomizeEndPos;
    [Setting("World units.")] Vector2 _randomEndPosSize = Vector2.One;

    public void SetUpVisualShoot(Transform barrel, Transform barrelForward)
    {
        var ahead = (barrelForward.Position - barrel.Position).Normal().WithZ(0);
        Shoot([barrel.Position, barrel.Position + ahead * _linearDistanceP1]);
    }

    /// <param name="points">Its start, and where it begins to rise.</param>
    public void Shoot(Vector3[] points)
    {
        // A pooled rocket may be shot again, and two flights at once would both set its place.
        StopRoutines();
        StartRoutine(Fly(points[0], points[1], End(points[0])));
    }

    Vector3 End(Vector3 start)
    {
        var aside = _randomizeEndPos ? _randomEndPosSize * new Vector2(World.Random.Range(-1, 1), World.Random.Range(-1, 1)) : default;
        // Z grows downwards, so -100 lies 100 units above the ground.
        return (start.Flat() + aside).At(_threshHoldZ);
    }

    IEnumerator<Wait> Fly(Vector3 from, Vector3 bend, Vector3 to)
    {
        float flown = 0, speed = _speed;
        while (true)
        {
            // This is the share of the curve, not a distance: at a steady speed of 10 the whole
            // way takes about 0.1 seconds.
            float share = MathF.Min(flown, 1);
            var place = Vectors.Bezier(from, bend, to, share);
            var way = place - Transform.Position;
            // On a step without movement there is no direction to look in, so the old rotation
            // stays.
            Transform.Place(place, way.HasDirection() ? Rotations.Look(way) : Transform.Rotation);
            if (share >= 1) break;
            speed += _accelerate * GameTime.StepLength;
            flown += speed * GameTime.StepLength;
            yield return Wait.Step;
        }
        yield return Wait.Step;
        PoolServices.DeSpawnObject(Object);
    }
}
