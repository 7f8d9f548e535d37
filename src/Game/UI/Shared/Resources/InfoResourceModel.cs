namespace Drellix.Game.UI.Shared;

/// <summary>Names a resource.</summary>
public sealed class InfoResourceModel : ConfirmWindowBaseModel
{
    public ResourceType type;

    /// <summary>The item within the type.</summary>
    public int ID;
}
