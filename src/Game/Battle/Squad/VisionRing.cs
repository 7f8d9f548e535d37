namespace Drellix.Game.Battle.Squad;

/// <summary>Draws the range of the squad's guns around it. Most vehicles hide it.</summary>
public sealed class VisionRing : Component, IChecked
{
    [Setting("Corners of the ring.")] int precision = 36;
    [Setting] bool _hidden = true;
    [Setting("The line that is drawn.")] Stroke _line;

    public IEnumerable<string> Check()
    {
        if (precision is < 30 or > 60) yield return $"precision is {precision}; the ring has 30 to 60 corners.";
    }

    /// <param name="range">World units.</param>
    public void InitRange(float range)
    {
        if (_hidden) return;
        _line.Closed = true;
        _line.Count = precision;
        for (int i = 0; i < precision; i++) _line[i] = (Angles.DirectionFromUp(i * 360f / precision) * range).At(0);
    }

    protected override void OnCreated() => _line.Enabled = !_hidden;
}
