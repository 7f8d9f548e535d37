/*
 * Steps through a list of templates and keeps firing the current one. Next picks the template,
 * replaces the gun and sends new targets; the Shoot routine, started once, reads that choice after
 * every wait, so a change takes effect with the next shot. Templates that are guns are made as
 * objects on the stand, while bullets go through Fire and the pools.
 */
namespace Drellix.Game.DevTools;

/// <summary>Fires one kind of shot again and again until <see cref="Next"/> goes on to another.</summary>
public sealed class ShotStand : Component, IChecked
{
    /// <summary>World units.</summary>
    const float TargetGap = 3.5f;

    [Setting("Templates of bullets, or of guns: objects with a strategy, or guns of the squad that fire by themselves.")] SceneObject[] _shots = [];
    [Setting("Where shots go; the squad unless set.")] Transform? _goal;
    [Setting("Three of them come to the goal with each kind.")] SceneObject? _target;
    [Setting("Seconds between two shots.")] float _between = 2.2f;
    [Setting("Says what is shown.")] Label? _label;
    [Inject] readonly PlayerTransform _player;
    [Inject] readonly SignalBus _signalBus;

    readonly List<BaseEnemy> _targets = [];
    /// <summary>
    /// Starts at -1 so that the first Next lands on index 0.
    /// </summary>
    int _shown = -1;
    SceneObject? _gun;

    public IEnumerable<string> Check()
    {
        if (_shots.Length == 0) yield return "shots is empty.";
    }

    public void Next()
    {
        // Wraps round at the end: with three templates, 2 is followed by 0. It needs at least one
        // template, which Check asks for.
        _shown = (_shown + 1) % _shots.Length;
        _label?.Text = _shots[_shown].Name;
        _gun?.Destroy();
        bool isGun = _shots[_shown].Get<AEnemyShootStrategy>() is not null || _shots[_shown].Get<PlayerGun>() is not null;
        // Null stands for a bullet template, and Shoot relies on that to choose between Fire and
        // the gun.
        _gun = isGun ? World.Content.Make(_shots[_shown], Transform) : null;
        _gun?.Get<AEnemyShootStrategy>()?.Init(Transform, _goal ?? _player.Value);
        // Targets need a goal of their own; when shots go to the squad, none are sent.
        if (_target is not null && _goal is not null) SendTargets(_target, _goal.Position);
    }

    /// <summary>Throws what flies a curve, and sends all else straight on.</summary>
    public static void Fire(SceneObject template, Vector3 from, Vector3 to)
    {
        // The middle point of the curve lies halfway and 8 units toward negative z: from (0, 0, 0)
        // to (10, 0, 0) it is (5, 0, -8).
        if (template.Get<IBezierBullet>() is not null)
            PoolServices.SpawnBezierBullet(template, from)!.Shoot(GameTime.StepLength / 1.4f, [from, (from + to) / 2 - Vector3.UnitZ * 8, to]);
        else if (template.Get<AWMPlayerBullet>() is not null)
        {
            var heading = Heading.OfShot(to - from);
            PoolServices.SpawnPlayerBullet(template, from, heading)!.Shoot(new TrajectoryParam { startPosition = from, shootDirection = heading }, null, null);
        }
        else if (PoolServices.SpawnBullet(template, from) is { } bullet) VlyUtil.ShotBullet(bullet, 1, VlyUtil.GetAngleFromTwoPosition(from, to));
    }

    protected override void OnStarted()
    {
        // Has to come before the routine, which uses _shown as an index.
        Next();
        StartRoutine(Shoot());
    }

    void SendTargets(SceneObject target, Vector3 goal)
    {
        // Clears away the targets of the previous kind, passing over those that have already
        // fallen.
        foreach (var old in _targets)
            if (old.IsAlive()) old.KnockOut();
        _targets.Clear();
        // Places them side by side along x, at -3.5, 0 and 3.5 from the goal; a unit that could
        // not be sent out is not kept.
        for (int i = -1; i <= 1; i++)
            if (Reinforcements.SendOut(target, goal + new Vector3(TargetGap * i, 0, 0), _signalBus) is { } unit) _targets.Add(unit);
    }

    IEnumerator<Wait> Shoot()
    {
        while (true)
        {
            yield return Wait.Seconds(_between);
            // Read anew for every shot, so bullets follow a goal that moves.
            var goal = _goal?.Position ?? _player.GetPosition;
            // A gun with a strategy is told to shoot and uses the goal given to its Init; one
            // without is left to fire by itself.
            if (_gun is null) Fire(_shots[_shown], Transform.Position, goal);
            else if (_gun.Get<AEnemyShootStrategy>() is { } strategy) strategy.Shoot();
        }
    }
}
