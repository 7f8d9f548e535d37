namespace Drellix.Game.UI.Garage;

/// <summary>The place of one vehicle's model. The model itself comes when it is first shown.</summary>
public sealed class VisualVehicle : Component
{
    [Setting("Template of the whole vehicle.")] public string Model { get; private set; } = "";

    BaseAttacher[]? _attachers;

    public IReadOnlyList<BaseAttacher> Attachers => _attachers ??= [.. Object.GetAllBelow<BaseAttacher>(withInactive: true)];

    public bool IsShowing => Object.IsSwitchedOn;

    public void Show() => Object.Show();

    public void Hide() => Object.Hide();
}
