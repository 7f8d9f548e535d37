using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home;

/// <summary>A button of the bar that leads from tab to tab. Its style makes the chosen one larger.</summary>
public sealed class NavigateButton : Component
{
    Button? _btnNavigate;

    public Button Button => _btnNavigate ??= Get<Button>()!;

    public void ReloadSelectingStatus(bool selected)
    {
        Transform.KillTweens();
        Button.Chosen = selected;
    }
}
