namespace Drellix.Game.Battle.Combat;

/// <summary>Harms the squad where it is, or says where harm will come. Whoever thinks ahead asks all of them and needs to know no class.</summary>
public interface IDanger
{
    /// <summary>None while it does no harm.</summary>
    DangerArea? Danger { get; }
}

/// <summary>Ground to keep off: all that is near to a line, or to a place where both ends are the same.</summary>
/// <param name="Reach">World units from the line, without the size of the squad.</param>
/// <param name="HurtsInPassing">Also whoever only drives through.</param>
public readonly record struct DangerArea(Vector2 From, Vector2 To, float Reach, bool HurtsInPassing = false)
{
    /// <summary>World units from which it counts as longer than wide.</summary>
    const float ShortestLine = 0.2f;

    public bool IsLine => Vector2.Distance(From, To) > ShortestLine;

    public static DangerArea At(Vector2 place, float reach) => new(place, place, reach);

    /// <summary>All that a collider covers; of an oblong one the line along its middle.</summary>
    public static DangerArea? Of(Collider? collider, bool hurtsInPassing = true)
    {
        if (collider is not { IsOn: true }) return null;
        var bounds = collider.Bounds;
        var middle = bounds.Centre.Flat();
        var half = bounds.Size.Flat() / 2;
        float reach = MathF.Min(half.X, half.Y);
        var along = half - new Vector2(reach);
        return new DangerArea(middle - along, middle + along, reach, hurtsInPassing);
    }
}
