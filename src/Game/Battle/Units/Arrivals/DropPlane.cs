/*
 * Sends a plane's shadow across the field and lets parachutes drop one after another. OnTrigger
 * and outside callers both go through StartMove, which works a single time. It starts Cross and
 * DropAll side by side; they do not wait for each other, so the delay and the frames between drops
 * decide where along the crossing the soldiers appear.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>Crosses the field once, when somebody asks for it or the squad comes, and drops soldiers under parachutes.</summary>
public sealed class DropPlane : OneTimeColliderTrigger
{
    [Setting("Seconds of the crossing.")] float _moveTime = 3;
    [Setting("What flies.")] Transform _planeShadow;
    [Setting] Transform _posStart;
    [Setting] Transform _posEnd;
    [Setting("Seconds from the start to the first drop.")] float _delaySpawnTimeFromStart;
    [Setting("Frames between two drops.")] int _framePerSpawn = 12;
    [Setting("Seconds that a soldier floats.")] float _landingTime = 2;
    [Setting("In the order of their drops.", Required = true)] Parachute[] _parachutes = [];
    [Inject] readonly SignalBus _signalBus;

    bool _isTransported;

    public int TotalEnemy => _parachutes.Length;

    public override void OnTrigger() => StartMove();

    public void StartMove()
    {
        if (_isTransported) return;
        _isTransported = true;
        StartRoutine(Cross());
        StartRoutine(DropAll());
    }

    protected override void OnCreated() => _planeShadow.Object.Hide();

    IEnumerator<Wait> Cross()
    {
        // The shadow must be in place before SnapTo, which takes the heading from where it stands.
        _planeShadow.LocalPosition = _posStart.LocalPosition;
        _planeShadow.Object.Show();
        Heading.SnapTo(_planeShadow, _posEnd.Position);
        // The goal is a local position, so the shadow and its end point need the same parent to
        // meet.
        _planeShadow.MoveLocalTo(_posEnd.LocalPosition, _moveTime).WithEase(Ease.Linear);
        yield return Wait.Seconds(_moveTime);
        _planeShadow.Object.Hide();
    }

    IEnumerator<Wait> DropAll()
    {
        yield return Wait.Seconds(_delaySpawnTimeFromStart);
        foreach (var parachute in _parachutes)
        {
            // Drop returns at once, so several soldiers can float at the same time.
            parachute.Drop(_landingTime, _signalBus);
            yield return Wait.PlayedFrames(_framePerSpawn);
        }
    }
}
