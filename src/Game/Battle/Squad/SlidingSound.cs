namespace Drellix.Game.Battle.Squad;

/// <summary>On slippery ground the wheels are heard, the louder the faster the squad slides.</summary>
public sealed class SlidingSound : Component
{
    /// <summary>World units a second.</summary>
    const float LeastSpeed = 0.1f;

    [Setting(Names = "Sound")] string _sound = "ice_slide";
    [Setting("World units a second at which it is at its loudest.")] float _fullSpeed = 5;
    [Setting] PlayerMovement _movement;

    Vector3 _last;

    protected override void OnStep()
    {
        float speed = Vector3.Distance(Transform.Position, _last) / GameTime.StepLength;
        _last = Transform.Position;
        bool slides = _movement.IsSliding && speed > LeastSpeed;
        if (slides != AudioManager.IsSfxPlaying(_sound)) AudioManager.SetSpecific2DSfx(_sound, slides);
        if (slides) AudioManager.SetVolumeSfx(_sound, speed / _fullSpeed);
    }

    protected override void OnDisabled() => AudioManager.StopSpecificSfx(_sound);
}
