namespace Drellix.Game.App.Screens.Canvases;

/// <summary>
/// Lets a popup be heard that comes by itself. One that the player has opened follows the click of its button, and many have a jingle of their own.
/// </summary>
public sealed class PopupSound : Component
{
    /// <summary>Seconds; a view that is still to be loaded comes that long after the tap.</summary>
    const float Answer = 1;

    [Setting(Names = "Sound", Required = true)] string _sound = "";
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated() => _signalBus.Subscribe<PopupShowedSignal>(OnPopupShowed);

    /// <summary>Its jingle begins in the same frame.</summary>
    void OnPopupShowed()
    {
        if (IsOn) Later(Wait.NextFrame, Play);
    }

    void Play()
    {
        if (World.Audio.Quiet > Answer) AudioManager.Play2DSfx(_sound);
    }
}
