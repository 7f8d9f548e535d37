namespace Drellix.Game.UI.Base;

/// <summary>Staff who have just come, by their ids.</summary>
public sealed class StaffNoticeModel : ConfirmWindowBaseModel
{
    public List<int> staffs = [];

    /// <summary>The way home from where the window lies; null for the straight one.</summary>
    public Action? goHome;
}
