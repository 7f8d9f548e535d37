namespace Drellix.Game.UI.Shared;

/// <summary>What equipment looks like among rewards and costs.</summary>
public sealed class IconResourceEquipment
{
    [Setting] public int Id { get; private set; }

    [Setting(Names = "Icon")] public string? ResourceImage { get; private set; }
}
