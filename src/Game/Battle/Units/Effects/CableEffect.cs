/*
 * Places, turns and stretches itself from _start to _end, at StartShow and again in each step.
 * Once either end is inactive it hides itself, until it is shown again.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Spans itself between two things. It is gone with either of them.</summary>
public sealed class CableEffect : Component
{
    [Setting(Required = true)] Transform _start, _end;
    [Setting("Width and height of its look; its length is 1 along its z axis.")] Vector2 _scale = Vector2.One;

    public void StartShow()
    {
        Object.Show();
        Span();
    }

    public void StopShow() => Object.Hide();

    protected override void OnStep()
    {
        if (_start.Object.IsActive && _end.Object.IsActive) Span();
        else StopShow();
    }

    void Span()
    {
        var way = _end.Position - _start.Position;
        // Two ends in one place give no direction to look in, so the last pose is kept.
        if (!way.HasDirection()) return;
        Transform.Place(_start.Position, Rotations.Look(way, -Vector3.UnitZ));
        Transform.LocalScale = new Vector3(_scale, way.Length());
    }
}
