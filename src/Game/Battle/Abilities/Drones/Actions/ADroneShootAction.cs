namespace Drellix.Game.Battle.Abilities;

/// <summary>Lets a drone aim at its target and fire, each time that its gun is ready. It runs until its stop condition holds.</summary>
public abstract class ADroneShootAction : AConditionalAction
{
    [Setting("The part that turns to the target.")] Transform _rotatePart;
    [Setting("Where the gun aims, if not at the target itself.")] Transform? _projectTransform;
    [Setting] ADroneShootStrategy _shootStrategy;
    [Setting] ADrone baseDrone;
    [Inject] readonly SquadStats _squadStats;

    /// <summary>Seconds from one shot of the drone's table to the next.</summary>
    protected float AttackInterval { get; private set; }

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        AttackInterval = 1 / (_squadStats.CurrentDroneStats?.attackSpeed.Value ?? 1);
    }

    protected sealed override void Step()
    {
        if (IsStopped)
        {
            End();
            return;
        }
        var target = IsTriggered ? baseDrone.Target : null;
        if (target is not null)
        {
            RotateAndShoot(target);
            Heading.SnapTo(_rotatePart, (_projectTransform ?? target).Position);
        }
        else Rest();
        CountDown(GameTime.StepLength);
    }

    /// <summary>Fires if the gun is ready.</summary>
    protected abstract void RotateAndShoot(Transform target);

    protected abstract void CountDown(float deltaTime);

    /// <summary>There is nobody to shoot at.</summary>
    protected virtual void Rest()
    {
        if (_shootStrategy.IsShooting) _shootStrategy.StopShoot();
    }

    protected override void OnStopped() => _shootStrategy.StopShoot();

    protected void Shoot(Transform target)
    {
        _shootStrategy.SetTarget(target);
        _shootStrategy.Shot();
    }
}
