namespace Drellix.Game.UI.Garage.Skills;

public sealed class SkillInfoModel : ConfirmWindowBaseModel
{
    /// <summary>Of the vehicle.</summary>
    public int id;
}
