using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Bosses;

/// <summary>A barrel that kicks back with its shot.</summary>
public sealed class TweenGun : Component
{
    [Setting("World units.")] float _distance = 0.15f;
    [Setting("Seconds back, and again as many forwards.")] float _tweenTime = 0.1f;
    [Setting("Where to, in its own directions.")] Vector3 _backward = -Vector3.UnitZ;

    TweenRun _kick;

    /// <summary>One that still kicks goes on.</summary>
    public void Recoil()
    {
        if (_kick.IsActive) return;
        var back = Vector3.Transform(_backward, Transform.LocalRotation) * _distance;
        _kick = Transform.MoveLocalTo(Transform.LocalPosition + back, _tweenTime).Loop(2, LoopKind.BackAndForth);
    }

    /// <param name="time">Seconds back, and again as many forwards.</param>
    public void UpdateTime(float time) => _tweenTime = time;
}
