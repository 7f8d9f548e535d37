namespace Drellix.Game.UI.Shared;

/// <summary>Plans of vehicles, numbered from 1 for the player.</summary>
public sealed class BlueprintSO : ItemResourceSO
{
    public override string? GetNameWithID(int id) => Find(id) is { } found ? World.Current.Texts.Format(found.Name, id + 1) : null;
}
