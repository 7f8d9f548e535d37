/*
 * Moves its front up the Y axis by speed, or by a jump if the squad is too far ahead, and halts at
 * each rest in turn while _resting counts down. It does so only while the level is started.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Comes up the road behind the squad, a little slower than it drives, and rests at some places.</summary>
public sealed class Pursuit : Component
{
    [Setting("World units a second.")] float _speed = 0.9f;
    [Setting("World units behind the squad at most; whoever drives ahead does not shake it off.")] float _farthest = 34;
    [Setting("Where it rests, from below.")] Transform[] _rests = [];
    [Setting("Seconds of each rest.")] float _restTime = 10;
    [Setting("Its front, in world units ahead of its own place.")] float _front;
    [Inject] readonly PlayerTransform _playerTransform;

    int _nextRest;
    float _resting;

    protected override void OnStep()
    {
        if (LevelManager.Instance.State != LevelState.Started) return;
        if (_resting > 0)
        {
            _resting -= GameTime.StepLength;
            return;
        }
        var place = Transform.Position;
        // With the front at 10, the squad at 60 and a limit of 34, it jumps to 26; a rest at 20
        // still holds it at 20 first.
        float front = MathF.Max(place.Y + _front + _speed * GameTime.StepLength, _playerTransform.Squad.Position.Y - _farthest);
        if (_nextRest < _rests.Length && front >= _rests[_nextRest].Position.Y)
        {
            front = _rests[_nextRest].Position.Y;
            _nextRest++;
            _resting = _restTime;
        }
        Transform.Position = place with { Y = front - _front };
    }
}
