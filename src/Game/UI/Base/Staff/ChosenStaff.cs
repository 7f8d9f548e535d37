namespace Drellix.Game.UI.Base;

/// <summary>The member whose card was tapped last. All cards know it, since they show other members when the list moves.</summary>
sealed class ChosenStaff
{
    public DataStaffItem? Row { get; set; }
}
