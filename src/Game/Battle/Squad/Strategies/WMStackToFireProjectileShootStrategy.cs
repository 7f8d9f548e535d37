/*
 * Gathers a stack while the gun has a target and, when there is enough, starts a row of bullets at
 * each enemy and construct on screen that is in range and in clear view. FindTarget drives it all:
 * it gains, ages and drops the stack, updates the HUD and fires, while an ordinary shot does
 * nothing here. Between OnActive and OnDeActive a PlayerHitSignal sets the age back to zero. The
 * derived class also adds to the stack on EnemyDieSignal, which the next FindTarget then takes
 * into account.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Squad;

/// <summary>
/// Gathers force while the gun has a target, and then fires at everybody in range. Numbers of the row: seconds that the force lasts,
/// how much is needed, shots at each, one that nothing uses, damage in percent of the vehicle's damage a second, seconds between two
/// shots at the same one, degrees by which they scatter, seconds from one gain to the next.
/// </summary>
public class WMStackToFireProjectileShootStrategy(
    WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator,
    SignalBus signalBus, StaticConfigsBlueprint staticConfigs, SquadStats squadStats)
    : AWMShootStrategy(record, conditionCreator)
{
    protected readonly SignalBus _signalBus = signalBus;
    protected readonly StaticConfigsBlueprint _staticConfigs = staticConfigs;
    protected readonly SquadStats _squadStats = squadStats;
    protected int _stack;
    readonly BuffHUDSender _buffHUDSender = new(signalBus, BuffHUDType.WMAoEClear);
    readonly int _obstacleLayer = LayerHelper.GetLayer(record.ObstacleLayer);
    readonly SceneObject _projectilePrefab = World.Current.Content.Template(record.BulletPath)!;
    GunProcessor _processor;
    float _timeElapsed, _cooldownTimer;
    bool _inCombat;

    float StackLifeTime => _record.FloatArr[0];

    /// <summary>
    /// Has to come before the first volley, whose rows run as routines of this processor.
    /// </summary>
    public override void Init(in ShootInputParam inputParam, AGunAnimator? gunAnimator)
    {
        base.Init(inputParam, gunAnimator);
        _processor = inputParam.processor!;
    }

    public override void OnActive() => _signalBus.Subscribe<PlayerHitSignal>(KeepForce);

    public override void OnDeActive()
    {
        _signalBus.Unsubscribe<PlayerHitSignal>(KeepForce);
        LoseForce();
    }

    public override void FindTarget()
    {
        // A gain also restarts the age, so the stack runs out only when neither a gain nor a hit
        // comes for longer than StackLifeTime.
        if (_info.HasTarget && _cooldownTimer <= 0)
        {
            _stack++;
            _cooldownTimer = _record.FloatArr[7];
            _timeElapsed = 0;
        }
        // Each call counts as one step, so the seconds in the row hold only if FindTarget runs
        // once a step.
        _timeElapsed += GameTime.StepLength;
        _cooldownTimer = MathF.Max(0, _cooldownTimer - GameTime.StepLength);
        // After a volley the stack is 0 but _inCombat is still true, so the HUD keeps counting
        // down until the time is up.
        if (_timeElapsed > StackLifeTime) LoseForce();
        else if (_stack > 0 || _inCombat) ShowForce();
        // Comes after the check of age, so a stack that has just run out can't fire. Any surplus
        // is lost: with 10 needed and 12 gathered, the next stack starts from 0.
        if (_stack < (int)_record.FloatArr[1]) return;
        _stack = 0;
        FireAtAll();
    }

    /// <summary>
    /// Null keeps it out of copied guns, as WMShootStrategyWrapper.Clone skips it.
    /// </summary>
    public override AWMShootStrategy? Clone() => null;

    protected override void ShootProcess(List<AWMBulletInstantStatModifier>? instantStatMod, List<AWMBulletInstantContactModifier>? instantContactMod)
    {
    }

    void KeepForce() => _timeElapsed = 0;

    void ShowForce()
    {
        if (!_inCombat) _buffHUDSender.FireActiveBuffSignal();
        _inCombat = true;
        _buffHUDSender.FireCountDownSignal(StackLifeTime - _timeElapsed, _stack);
    }

    /// <summary>
    /// Clears the stack in any case, but sends the closing signal only if ShowForce had opened the
    /// display.
    /// </summary>
    void LoseForce()
    {
        _stack = 0;
        if (!_inCombat) return;
        _inCombat = false;
        _buffHUDSender.FireCountDownSignal(-1, 0);
    }

    void FireAtAll()
    {
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies)
            if (!enemy.IsDestroyed()) Consider(enemy.GetColliderTarget().Position, enemy.EnemySize);
        foreach (var construct in LevelManager.Instance.OnScreenConstructs) Consider(construct.Transform.Position, construct.Size);
    }

    void Consider(Vector3 place, float size)
    {
        var from = _barrel.Position.Flat();
        var way = place.Flat() - from;
        float distance = way.Length();
        // Range is measured to the target's edge: if it were 10, a target of size 1 would count up
        // to a distance of just under 11. The ray goes to the centre, and an obstacle on the way
        // rules the target out.
        if (distance - size >= _staticConfigs.PlayerShootingRange || World.Current.Physics.Ray(from, way, distance, _obstacleLayer, out _)) return;
        _processor.StartRoutine(FireRow(way));
    }

    /// <summary>
    /// The direction is settled when the row starts, so later bullets don't follow a target that
    /// moves. The barrel's position is read again for each bullet, so the row leaves from wherever
    /// the vehicle is by then. It ends early when no bullet can be spawned.
    /// </summary>
    IEnumerator<Wait> FireRow(Vector2 way)
    {
        float scatter = _record.FloatArr[6] / 2;
        for (int i = 0; i < _record.FloatArr[2]; i++)
        {
            var rotation = Heading.OfShot(way.Turned(World.Current.Random.Range(-scatter, scatter)).At(0));
            if (PoolServices.SpawnPlayerBullet(_projectilePrefab, _barrel.Position, rotation) is not { } bullet) yield break;
            bullet.Shoot(new TrajectoryParam { startPosition = _barrel.Position, shootDirection = rotation }, null, null);
            // Read for each bullet, so a change of the squad's DPS counts in the middle of a row.
            // 50 in the row and a DPS of 200 give 100.
            bullet.ActualBulletStat.ChangeDamageByApply(_record.FloatArr[4] / 100 * _squadStats.GetCurrentDPS());
            yield return Wait.Seconds(_record.FloatArr[5]);
        }
    }
}

/// <summary>Kills add to the force. One more number in the row: how much.</summary>
public sealed class WMStackToFireProjectileUpgradeShootStrategy(
    WMShootStrategyRecord record, WMShootStrategyConditionCreator conditionCreator,
    SignalBus signalBus, StaticConfigsBlueprint staticConfigs, SquadStats squadStats)
    : WMStackToFireProjectileShootStrategy(record, conditionCreator, signalBus, staticConfigs, squadStats)
{
    public override void OnActive()
    {
        base.OnActive();
        _signalBus.Subscribe<EnemyDieSignal>(GainForce);
    }

    public override void OnDeActive()
    {
        _signalBus.Unsubscribe<EnemyDieSignal>(GainForce);
        base.OnDeActive();
    }

    /// <summary>
    /// Leaves the age alone, so a kill by itself doesn't keep the stack from running out.
    /// </summary>
    void GainForce() => _stack += (int)_record.FloatArr[8];
}
