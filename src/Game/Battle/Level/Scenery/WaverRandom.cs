using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Sways to and fro, such as a boat on the waves.</summary>
public sealed class WaverRandom : ASway
{
    [Setting("The other end of its way, from here.")] Vector3 _magnitude;

    protected override TweenRun Begin(float seconds) =>
        _magnitude.HasDirection() ? Transform.MoveLocalTo(Transform.LocalPosition + _magnitude, seconds) : default;
}
