/*
 * Lies over a real button and takes its pointer events. Press and release are passed on unchecked,
 * so the button looks alive even offline; a click is passed on only after the connection was
 * checked, and otherwise ends in a warning and the icon.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Covers a button that needs the server: it shows each press, but acts only while there is a connection.</summary>
public sealed class NetworkCheckButton : Component, IPointerDown, IPointerUp, IPointerClick
{
    [Setting("The real button; left out, the one on which this cover lies.")] Button? _buttonToCheck;
    [Setting("Shown while there is no connection.")] UIRect? _requireNetworkIcon;

    [Inject] readonly NetworkMessageManager _network = null!;

    /// <summary>
    /// Looked up at first use and then kept.
    /// </summary>
    Button Real => _buttonToCheck ??= Object.GetAbove<Button>()!;

    public void OnPointerDown(PointerEvent pointer) => Real.OnPointerDown(pointer);

    public void OnPointerUp(PointerEvent pointer) => Real.OnPointerUp(pointer);

    public void OnPointerClick(PointerEvent pointer)
    {
        // The internet is checked first, so that a player who is offline reads that reason and not
        // that of a server error.
        if (!_network.ConnectedToInternet) Refuse(ScriptLocalization.require_network);
        else if (!_network.ConnectedToServer) Refuse(ScriptLocalization.server_error);
        else if (Real.Interactable)
        {
            ShowRequirement(false);
            Real.Click();
        }
    }

    /// <summary>
    /// The icon is set here and by clicks only: if the connection changes while the button is
    /// shown, the icon stays as it was until the next click.
    /// </summary>
    protected override void OnEnabled() => ShowRequirement(!_network.ConnectedToServer);

    void Refuse(string reason)
    {
        ShowRequirement(true);
        ToastManager.Warn(reason);
    }

    void ShowRequirement(bool isShown) => _requireNetworkIcon?.Object.SetActive(isShown);
}
