/*
 * Moves the missile in two phases within one coroutine, CoShoot, which has to be run step by step.
 * First it climbs straight up against gravity, then it dives along a Bezier curve that begins
 * wherever the climb ended. Face points the nose in both phases.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>Carries a missile: it pops up out of its slot, climbs, and dives faster and faster.</summary>
public sealed class MissileEngine : Component
{
    const float Gravity = -9.8f;

    [Setting("World units a second as it pops up.")] float _pushAcceleration = 15;
    [Setting("World units a second when its engine starts.")] float _startEngineSpeed = 4;

    /// <param name="flyTime">Seconds of the dive at its usual pace.</param>
    public IEnumerator<Wait> CoShoot(float flyTime, Vector3 from, Vector3 over, Vector3 to)
    {
        Transform.Position = from;
        Face(-Vector3.UnitZ);
        // Up is negative Z. With 15 and 4 the climb ends once the speed has fallen to 2, after
        // about 1.3 seconds.
        for (float speed = _pushAcceleration; speed > _startEngineSpeed / 2; speed += Gravity * GameTime.StepLength)
        {
            Transform.Position -= Vector3.UnitZ * (speed * GameTime.StepLength);
            yield return Wait.Step;
        }
        from = Transform.Position;
        const float Gain = 0.0005f;
        float step = 0, most = 2 * GameTime.StepLength / flyTime;
        for (float t = 0; t < 1; t += step)
        {
            var place = Vectors.Bezier(from, over, to, t);
            // Looking at least 0.01 ahead gives a direction even on the first pass, where step is
            // still 0.
            Face(Vectors.Bezier(from, over, to, MathF.Min(1, t + step + 0.01f)) - place);
            Transform.Position = place;
            step = MathF.Min(most, step + Gain);
            yield return Wait.Step;
        }
        // The last place drawn in the loop lies short of the end, so this puts it exactly on the
        // target.
        Transform.Position = to;
    }

    void Face(Vector3 way)
    {
        if (way.HasDirection()) Transform.Rotation = Rotations.Look(way.Normal(), Vector3.UnitY);
    }
}
