namespace Drellix.Engine.UI.Drawing;

enum DrawKind { Node, Above, Clip, Unclip }

/// <summary>One entry of the drawn order. Taps read the same entries from the end.</summary>
struct DrawStep
{
    public DrawKind Kind;
    public UIRect Node;
    public Widget? Widget;
    /// <summary>Of a cut, in the node's own space.</summary>
    public Area Area;
    public Matrix3x2 Matrix;
    public float Alpha, Grey;
    /// <summary>Step of the innermost cut around it, -1 for none.</summary>
    public int Clip;
    public bool TakesTaps;
}

/// <summary>A node below a point that takes taps.</summary>
/// <param name="IsExact">False when only the reach of a small control touches the point.</param>
readonly record struct Hit(UIRect Node, bool IsExact);
