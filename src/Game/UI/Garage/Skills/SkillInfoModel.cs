namespace Drellix.Game.UI.Garage;

public sealed class SkillInfoModel : ConfirmWindowBaseModel
{
    /// <summary>Of the vehicle.</summary>
    public int id;
}
