using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>Sways to and fro, each thing in its own time.</summary>
public sealed class WaverRandom : Component
{
    [Setting("Seconds of one way.")] float _duration = 1;
    [Setting("Seconds until it begins, at least and at most.")] Vector2 _delay = new(0, 1);
    [Setting("The other end of its way, from here.")] Vector3 _magnitude;

    protected override void OnStarted()
    {
        if (!_magnitude.HasDirection()) return;
        float delay = World.Random.Range(_delay.X, _delay.Y);
        Transform.MoveLocalTo(Transform.LocalPosition + _magnitude, _duration).WithEase(Ease.InOutSine).After(delay).Loop(-1, LoopKind.BackAndForth);
    }
}
