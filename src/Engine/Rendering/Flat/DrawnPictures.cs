namespace Drellix.Engine.Rendering.Flat;

/// <summary>The pictures of the field that the window draws itself. All others are icons of the content.</summary>
static class DrawnPictures
{
    /// <summary>Kind of the names of both.</summary>
    public const string Kind = "Picture";

    static readonly HashSet<string> _names =
    [
        "fx/disc", "fx/glow", "fx/foot", "fx/ring", "fx/wave", "fx/puff", "fx/dust-ring", "fx/cloud", "fx/star", "fx/flash", "fx/spark", "fx/bolt",
        "fx/line", "fx/squad-ring", "fx/scorch", "fx/chevron", "fx/zone", "fx/pool", "fx/range", "fx/bar", "fx/arc", "drop/coin",
    ];

    public static bool Has(string name) => _names.Contains(name);
}
