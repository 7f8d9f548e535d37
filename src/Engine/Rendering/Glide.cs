namespace Drellix.Engine.Rendering;

/// <summary>
/// Physics moves things fifty times a second, the picture shows sixty: without help every sixth picture would stand still.
/// So what a step has moved is drawn a part of the way behind, and catches up until the next step. Rules never see it.
/// </summary>
struct Glide
{
    /// <summary>A longer way within one step is a leap, not a movement.</summary>
    const float Leap = 1.5f;

    Vector3 _before, _way;

    public void BeginStep(Vector3 place) => _before = place;

    public void EndStep(Vector3 place)
    {
        _way = place - _before;
        if (_way.LengthSquared() > Leap * Leap) _way = default;
    }

    /// <param name="share">Part of the next step that has passed, 0 to 1.</param>
    public readonly Vector3 Behind(float share) => _way * (share - 1);
}
