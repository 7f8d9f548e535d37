/*
 * Hide puts the unit at the start of the path on the next played frame, and OnStep moves it along
 * once Trigger has been called, from outside or because the unit has lost health. _started marks
 * that call and _broken the end of the ride; neither is ever reset, so one Ambusher serves one
 * ambush.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Holds one unit in hiding, and brings it along a path as soon as it is called.</summary>
public sealed class Ambusher : Component, IChecked
{
    [Setting("The unit.")] AmbushMovement _enemyLink;
    [Setting] PathCurve _path;
    [Setting("World units a second.")] float _speed = 3;
    [Setting("Its body keeps its heading.")] bool _ignoreRotation;
    [Setting("It follows the depth of the path too.")] bool _move3D;
    [Setting("Its animation stands still until it comes.")] bool _disableAnimUtilTrigger;

    float _way;
    bool _started, _broken;

    BaseEnemy Enemy => _enemyLink.Object.Get<BaseEnemy>()!;

    public IEnumerable<string> Check()
    {
        if (_speed <= 0) yield return $"speed is {_speed}; nobody would ever come.";
    }

    public void Trigger()
    {
        if (_started) return;
        _started = true;
        _enemyLink.Run();
        Animate(true);
    }

    protected override void OnStarted()
    {
        Animate(false);
        StartRoutine(Hide());
    }

    protected override void OnStep()
    {
        // Whoever is shot at in hiding waits no longer.
        if (!_started && Enemy.Health < Enemy.MaxHealth) Trigger();
        if (!_started || _broken || Enemy.IsStunned) return;
        // Death, or an End called from elsewhere as by AggroMovementEmulator, stops the ride here;
        // SetPatrolEnable is then left to that caller.
        if (_enemyLink.FinishAmbush)
        {
            _broken = true;
            return;
        }
        // A stun returns before this, so the unit goes on from where it stopped. At speed 3 a path
        // of 12 units takes 4 seconds.
        _way += _speed * GameTime.StepLength;
        _enemyLink.SetDestination(_path.At(_path.ShareAt(_way)));
        if (_way < _path.Length) return;
        _broken = true;
        _enemyLink.End();
        Enemy.SetPatrolEnable(false, forceAggro: false);
    }

    /// <summary>The unit starts first.</summary>
    IEnumerator<Wait> Hide()
    {
        yield return Wait.NextPlayedFrame;
        if (Enemy.IsDestroyed()) yield break;
        Enemy.SetPatrolEnable(true, forceAggro: false);
        _enemyLink.Setup(_ignoreRotation, _path.Count > 1 ? _path[1] - _path[0] : default, _move3D);
        _enemyLink.SetDestination(_path.At(0));
        // Trigger may have come before this frame. Setup has just reopened the ambush, so Run is
        // repeated after it.
        if (_started) _enemyLink.Run();
    }

    void Animate(bool isOn)
    {
        if (_disableAnimUtilTrigger) _enemyLink.Object.GetBelow<Animator>()?.Enabled = isOn;
    }
}
