/*
 * Turns the transform from its rest rotation to a random tilt; nothing here turns it back, but
 * each call starts from rest again.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>Tilts a body a little, as if something had hit it.</summary>
public sealed class VisualRandomRotator : Component
{
    [Setting("Seconds.")] float _duration = 0.1f;
    [Setting("Degrees to either side.")] float _xMax = 15, _yMax = 10, _zMax = 15;
    [Setting("Also whenever it appears.")] bool _playOnEnable;
    [Setting("Seconds before it tilts.")] float _delayTime;

    Quaternion _primalQuaternion;

    public void DoRotate()
    {
        // A tilt that still runs would go on writing the rotation that is reset next.
        Transform.KillTweens();
        Transform.LocalRotation = _primalQuaternion;
        var tilt = new Vector3(World.LooksRandom.Range(-_xMax, _xMax), World.LooksRandom.Range(-_yMax, _yMax), World.LooksRandom.Range(-_zMax, _zMax));
        Transform.TurnTo(tilt, _duration).WithEase(Ease.InQuad).After(_delayTime);
    }

    /// <summary>
    /// Taken once, before any tilt, so that repeated calls do not add up.
    /// </summary>
    protected override void OnCreated() => _primalQuaternion = Transform.LocalRotation;

    protected override void OnEnabled()
    {
        if (_playOnEnable) DoRotate();
    }
}
