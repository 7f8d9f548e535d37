/*
 * Throws the lid along an arc in a random direction while it spins, then hides it after one
 * second.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>The lid over a missile. It flies off.</summary>
public sealed class MissileSlotCover : Component
{
    const float FlightTime = 1, JumpHeight = 5, FallDepth = 6, TurnSpeed = 1000;

    public void JumpOut() => StartRoutine(Fly());

    IEnumerator<Wait> Fly()
    {
        var from = Transform.Position;
        var way = (Vector2.UnitY.Turned(World.Random.Range(0, 360)) * World.Random.Range(3, 5)).At(0);
        for (float time = 0; time < FlightTime; time += GameTime.StepLength)
        {
            float share = time / FlightTime;
            // A parabola less a steady fall: halfway the height is 5 - 3 = 2, at the end -6, below
            // where it started. Negative Z is up, so the height is subtracted.
            float height = 4 * JumpHeight * share * (1 - share) - FallDepth * share;
            Transform.Position = from + way * share - Vector3.UnitZ * height;
            Transform.LocalEuler += new Vector3(TurnSpeed * GameTime.StepLength, 0, 0);
            yield return Wait.Step;
        }
        Object.Hide();
    }
}
