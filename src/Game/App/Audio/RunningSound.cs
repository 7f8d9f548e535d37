namespace Drellix.Game.App.Audio;

/// <summary>A sound without an end, such as an engine. It is heard from its place as long as that is shown.</summary>
public sealed class RunningSound : Component
{
    [Setting(Names = "Sound", Required = true)] string _sound = "";

    bool _isStarted;

    /// <summary>What hides itself as the battle begins is not heard before.</summary>
    protected override void OnStarted()
    {
        _isStarted = true;
        Play();
    }

    protected override void OnEnabled()
    {
        if (_isStarted) Play();
    }

    void Play() => AudioManager.Play3DSfxAtTransform(_sound, Transform);
}
