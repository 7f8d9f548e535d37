using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Leans over and back, such as a pole in the wind.</summary>
public sealed class LeaningRandom : ASway
{
    [Setting("Its angles at the other end, in degrees about the axes of what it stands on.")] Vector3 _end;

    protected override TweenRun Begin(float seconds) =>
        Rotations.Angle(Transform.LocalRotation, Rotations.FromEuler(_end)) > 0 ? Transform.TurnTo(_end, seconds) : default;
}
