/*
 * Flies a head between two fixed points and stretches a rope from the origin to it. The caller
 * sets the origin, then the destination, and waits for ShootOut; PullBack later brings the head
 * back along the same line and hides the object. Hiding it leads to OnDisabled, which clears rope
 * and lane, also when the spear is hidden in mid-flight.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A spear that flies across the whole arena and draws a rope behind it, which hurts whoever touches it.</summary>
public sealed class ThroughMapSpear : Component
{
    [Setting("Where its rope begins.", Required = true)] Transform _root;
    [Setting("The spear.", Required = true)] Transform _head;
    [Setting("World units a second.")] float _speed = 10;
    [Setting("It comes back so many times as fast.")] float _scalePullBackSpeed = 2;
    [Setting("Its rope.")] EnemyControllableLaser? _rope;
    [Setting("Shows its way before it flies.")] GroundLane? _lane;
    [Setting("Seconds.")] float _warning = 0.8f;

    Vector3 _origin, _destination;

    public void SetOrigin(Vector3 origin) => _origin = origin;

    /// <summary>It keeps the height of its origin.</summary>
    public void SetDestination(Vector3 destination) => _destination = destination.WithZ(_origin.Z);

    /// <returns>Done when it has arrived.</returns>
    public Routine ShootOut()
    {
        Object.Show();
        return StartRoutine(FlyOut());
    }

    /// <returns>Done when it is home.</returns>
    public Routine PullBack() => StartRoutine(FlyHome());

    protected override void OnDisabled()
    {
        _rope?.StopLaser();
        _lane?.Hide();
    }

    IEnumerator<Wait> FlyOut()
    {
        _root.Position = _origin;
        _head.Place(_origin, Heading.OfUnit(_destination - _origin));
        _lane?.Lay(_origin.Flat(), _destination.Flat());
        yield return Wait.StepSeconds(_warning);
        _lane?.Hide();
        // Begins without length at the origin; Fly then draws its end along with the head.
        _rope?.StartLaser(_origin, _origin);
        yield return Wait.For(StartRoutine(Fly(_destination, _speed)));
    }

    IEnumerator<Wait> FlyHome()
    {
        // A speed of 10 and a factor of 2 give 20 world units a second.
        yield return Wait.For(StartRoutine(Fly(_origin, _speed * _scalePullBackSpeed)));
        Object.Hide();
    }

    IEnumerator<Wait> Fly(Vector3 goal, float speed)
    {
        // An exact comparison, which relies on the last move landing on the goal and not passing
        // it.
        while (_head.Position != goal)
        {
            _head.Position = Vectors.Toward(_head.Position, goal, speed * GameTime.StepLength);
            _rope?.Repositioning(_origin, _head.Position);
            yield return Wait.Step;
        }
    }
}
