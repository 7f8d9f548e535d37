/*
 * Shows or hides a cover whenever an AwaitLoadingSignal arrives, from OnStarted on. Waits aren't
 * counted, so the latest signal alone decides.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Covers the screen while a purchase or the server lets the player wait.</summary>
public sealed class IAPLoadingPopup : Component
{
    const float Dimmed = 0.5f;

    [Setting("The cover; hidden at first.")] UIRect _popup;
    [Setting("Dims the screen, unless it must stay clear.")] Widget _hoverImage;

    [Inject] readonly SignalBus _signalBus = null!;

    protected override void OnStarted() => _signalBus.Subscribe<AwaitLoadingSignal>(OnAwaitLoading);

    void OnAwaitLoading(AwaitLoadingSignal signal)
    {
        _popup.Object.SetActive(signal.isAwaiting);
        // Keeps the colour of the look and changes only its alpha, so a clear cover is still
        // active.
        _hoverImage.Fill = _hoverImage.Look.Plate.Face.Top.WithAlpha(signal.transparentHover ? 0 : Dimmed);
    }
}
