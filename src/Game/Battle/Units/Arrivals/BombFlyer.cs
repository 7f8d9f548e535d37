using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>Shows a bomb that falls onto its mark as soon as it is switched on.</summary>
public sealed class BombFlyer : Component
{
    [Setting("The mark on the ground.")] Transform _targetPad;
    [Setting("The bomb.")] Transform _bomb;
    [Setting("What happens as the bomb arrives.")] Calls _onExplodeEvent = new();
    [Setting("The fall over the time.")] Curve _curve = new(Vector2.Zero, Vector2.One);
    [Setting("Seconds.")] float _flyTime = 0.8f;

    public void DropToGround()
    {
        _targetPad.Position = _targetPad.Position.WithZ(0);
        _bomb.LocalPosition = default;
        _bomb.MoveTo(Axis.Z, 0, _flyTime).WithEase(_curve).OnComplete(_onExplodeEvent.Run);
    }

    protected override void OnEnabled() => DropToGround();
}
