namespace Drellix.Game.UI.Battle;

/// <summary>What crosses the land of a chapter: a river, melt, rails. The road gets a bridge where it meets one.</summary>
public sealed class MapBand : MapLayer
{
    [Setting("Its bends from end to end, from the middle of the chapter.", Required = true)] public Vector2[] Way { get; private set; } = [];

    [Setting("Canvas units that nothing may grow on and a bridge must span.")] public float Breadth { get; private set; } = 100;

    [Setting("The road leads over it on a bridge.")] public bool Bridged { get; private set; } = true;

    [Setting("What it is made of, the lowest first.")] BandLine[] _lines = [];

    protected override void Draw(IPainter painter)
    {
        base.Draw(painter);
        if (!IsWithin(Breadth)) return;
        foreach (var line in _lines) line.Draw(painter, Way, Breadth, Seen);
    }
}
