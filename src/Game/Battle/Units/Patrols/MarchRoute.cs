namespace Drellix.Game.Battle.Units;

/// <summary>Which part of a formation stands where its path is.</summary>
public enum PivotType { Front = 0, Center = 1, Back = 2 }

/// <summary>Where the places of a formation are while it follows a path. It looks to the end of the path, on its way back too.</summary>
/// <param name="depth">World units from the first row to the last.</param>
public readonly struct MarchRoute(PathCurve path, PivotType pivotType, float depth)
{
    /// <summary>World units from the front row to the place that follows the path.</summary>
    readonly float _pivotGap = pivotType switch { PivotType.Front => 0, PivotType.Center => depth / 2, _ => depth };

    /// <param name="way">World units along the path.</param>
    public Vector3 PlaceOf(PatrolGridSlot slot, float way)
    {
        var front = FrontAt(way);
        var left = new Vector2(-front.Y, front.X);
        return path.At(path.ShareAt(way)) + (left * slot.Offset.X + front * (_pivotGap - slot.Offset.Y)).At(0);
    }

    /// <summary>Where the formation looks.</summary>
    /// <param name="way">World units along the path.</param>
    public Vector2 FrontAt(float way)
    {
        const float Step = 0.01f;
        float at = path.ShareAt(way);
        return (path.At(MathF.Min(1, at + Step)) - path.At(MathF.Max(0, at - Step))).Flat().Normal();
    }
}
