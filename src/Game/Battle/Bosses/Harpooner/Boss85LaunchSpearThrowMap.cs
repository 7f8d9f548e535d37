/*
 * Turns the body to a goal on the frame, then aims and shoots the spears in the order of the
 * array, each after the one before has arrived. It holds them until the end time and pulls them
 * back one by one. The spears belong to the scene and are used again, so OnStopped only hides them
 * and shows the barrel, also after a stop midway.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Sends one spear after the other across the arena: the first one through the squad, the others between any two sides. Their ropes part the
/// arena until they are pulled back, the last one first.
/// </summary>
public sealed class Boss85LaunchSpearThrowMap : ARoutineAction
{
    [Setting("The frame of the arena.")] RectanglePath _path;
    [Setting("In their order.", Required = true)] ThroughMapSpear[] _spears = [];
    [Setting("Where the first one leaves. It stays hidden while they are out.", Required = true)] Transform _barrel;
    [Setting("Turns to the squad.", Required = true)] Transform _rotateBody;
    [Setting("Degrees a second.")] float _rotateSpeed = 90;
    [Setting("Seconds from the start to the way back, which also waits for the last spear.")] float _endAfterSecond = 6;
    [Setting("World units above the ground at which they fly.")] float _height = 0.7f;
    [Setting("What happens as the throw begins.")] Calls _onFire = new();
    [Inject] readonly PlayerTransform _playerTransform;

    protected override IEnumerator<Wait> Work()
    {
        const float Close = 1e-4f;
        // Set before the turn, so turning and throwing use up this time. If they take longer than
        // it, the way back begins at once.
        long end = World.Time.Step + GameTime.StepsIn(_endAfterSecond);
        _onFire.Run();
        // Taken once: a squad that drives on during the turn changes neither the turn nor the
        // first throw.
        var goal = _path.GetIntersectionPoint(_rotateBody.Position.Flat(), _playerTransform.GetPosition.Flat());
        var ahead = Heading.OfUnit(goal - _rotateBody.Position);
        while (!Rotations.AreNear(_rotateBody.Rotation, ahead, Close))
        {
            _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, ahead, _rotateSpeed * GameTime.StepLength);
            yield return Wait.Step;
        }

        for (int i = 0; i < _spears.Length; i++)
        {
            if (i == 0) Aim(_spears[i], _barrel.Position, goal);
            else AimAcross(_spears[i]);
            _barrel.Object.Hide();
            yield return Wait.For(_spears[i].ShootOut());
        }
        while (World.Time.Step < end) yield return Wait.Step;
        for (int i = _spears.Length - 1; i >= 0; i--) yield return Wait.For(_spears[i].PullBack());
    }

    protected override void OnStopped()
    {
        foreach (var spear in _spears) spear.Object.Hide();
        _barrel.Object.Show();
    }

    void AimAcross(ThroughMapSpear spear)
    {
        var from = _path.GetRandomRectSide(hasExclude: false, default);
        // Leaves out the side of the start, so that the rope crosses the arena instead of running
        // along its edge.
        var to = _path.GetRandomRectSide(hasExclude: true, from);
        Aim(spear, _path.GetRandomPointOnSide(from), _path.GetRandomPointOnSide(to));
    }

    void Aim(ThroughMapSpear spear, Vector3 from, Vector3 to)
    {
        // The origin has to be set first, as SetDestination takes its height from it. Up is
        // negative here: 0.7 becomes -0.7.
        spear.SetOrigin(from.WithZ(-_height));
        spear.SetDestination(to);
    }
}
