namespace Drellix.Game.Battle.Squad;

/// <summary>On slippery ground the wheels are heard, the louder the faster the squad slides.</summary>
public sealed class SlidingSound : Component
{
    [Setting(Names = "Sound")] string _sound = "ice_slide";
    [Setting("World units a second at which it is at its loudest.")] float _fullSpeed = 5;
    [Setting] PlayerMovement _movement;

    Vector3 _last;

    protected override void OnStep()
    {
        float speed = Vector3.Distance(Transform.Position, _last) / GameTime.StepLength;
        _last = Transform.Position;
        bool isHeard = AudioManager.IsSfxPlaying(_sound);
        if (_movement.IsSliding != isHeard) AudioManager.SetSpecific2DSfx(_sound, !isHeard);
        if (_movement.IsSliding) AudioManager.SetVolumeSfx(_sound, speed / _fullSpeed);
    }

    protected override void OnDisabled() => AudioManager.StopSpecificSfx(_sound);
}
