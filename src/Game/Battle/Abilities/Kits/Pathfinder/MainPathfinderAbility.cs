/*
 * SetUpConfigAbility sets the plain values, which the public methods then raise. OnAbilityActive
 * holds the vehicle, stops its normal fire and loads the shots. UpdateAbility refreshes the marks
 * at each step and fires whenever _timerCounter runs out, first after the stop time, then at each
 * interval. OnDeActiveAbility gives back all that the start took. FullTime depends on the interval
 * and the number of shots, so a change of either has to go through SetAbilityTime.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Stops the vehicle, marks targets ahead and fires single aimed shots at them, each at another one while there are any.</summary>
public sealed class MainPathfinderAbility : NewVehicleAbility
{
    const int STUN_BUFF_ID = 90;

    [Setting] ConeAimTarget _aimTarget;
    [Setting("Is shot at where nobody is.")] Transform _fakeTarget;
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly SquadStats _squadStats;

    readonly List<AWMBulletInstantContactModifier> _stunMod = [new WMBulletInstantAddBuffOnContact(STUN_BUFF_ID)];

    /// <summary>Shot at in this run.</summary>
    readonly List<Transform> _listEnemies = new(8);

    readonly StatBonus _critRate = new(StatModType.Flat), _critDMG = new(StatModType.PercentAdd);
    PlayerMovement _playerMovement;
    PlayerShooter _playerShooter;
    float _rangeTimeToShot, _timerCounter;
    int _nOfEnemies, _shotTimes;
    bool _stunEnemy, _isHolding;

    public override int VehicleID => VehicleConstants.PATHFINDER;

    /// <param name="critRate">Percent, during the skill.</param>
    public void AddCritRate(float critRate) => _critRate.Value += critRate;

    /// <param name="critDmg">Percent, during the skill.</param>
    public void AddCritDMG(float critDmg) => _critDMG.Value += critDmg;

    /// <summary>
    /// Counts from the next run on, as the shots of a run are loaded at its start.
    /// </summary>
    public void AddNofEnemies(int number)
    {
        _nOfEnemies += number;
        SetAbilityTime();
    }

    /// <param name="time">Seconds between two shots.</param>
    public void SetDelayTime(float time)
    {
        _rangeTimeToShot = time;
        SetAbilityTime();
    }

    /// <summary>
    /// Helps only the present run, since the next start loads _shotTimes anew. The timer grows by
    /// one interval to leave room for the extra shot.
    /// </summary>
    public void AddShotTimes()
    {
        _shotTimes++;
        Timer += _rangeTimeToShot;
    }

    public void BuffStun() => _stunEnemy = true;

    protected override void OnCreated()
    {
        _playerMovement = _player.Get<PlayerMovement>()!;
        _playerShooter = _player.Get<PlayerShooter>()!;
        base.OnCreated();
    }

    protected override void SetUpConfigAbility()
    {
        // Back to nothing before bonuses are added again; otherwise they would grow with each
        // set-up.
        _critRate.Value = _critDMG.Value = 0;
        _stunEnemy = false;
        _rangeTimeToShot = _skillStaticConfigs.PathfinderRangeTimeToShot;
        _nOfEnemies = _skillStaticConfigs.PathfinderNOfEnemies;
        SetAbilityTime();
    }

    protected override void OnAbilityActive()
    {
        // Goes on the stats of the vehicle that is current at the start; TakeOff removes it at the
        // end.
        _critRate.PutOn(_squadStats.CurrentTotalStats.critChance);
        _critDMG.PutOn(_squadStats.CurrentTotalStats.critMultiply);
        base.OnAbilityActive();
        // Marks that there is something to give back, which OnDeActiveAbility checks.
        _isHolding = true;
        _playerMovement.IsStun = true;
        _playerShooter.StopShot();
        _aimTarget.Aim();
        _isChanneling = true;
        _timerCounter = _skillStaticConfigs.PathfinderStopTime;
        _shotTimes = _nOfEnemies;
        // Targets of the last run count as new again.
        _listEnemies.Clear();
    }

    protected override void UpdateAbility(float fixedDeltaTime)
    {
        _timerCounter -= fixedDeltaTime;
        // Comes before Shoot, which picks its target from what this call has seen.
        _aimTarget.AimTarget(_shotTimes, _listEnemies);
        if (_timerCounter > 0) return;
        _isChanneling = false;
        // Added rather than set, so that a late step does not delay the following shots.
        _timerCounter += _rangeTimeToShot;
        Shoot();
        // Ends the run with the last shot, even if some of FullTime is left.
        if (_shotTimes < 1) Timer = 0;
    }

    protected override void OnDeActiveAbility()
    {
        base.OnDeActiveAbility();
        // An end without a run must not lift a stun or restart fire that this skill did not stop.
        if (!_isHolding) return;
        _isHolding = false;
        _aimTarget.Hide();
        _critRate.TakeOff();
        _critDMG.TakeOff();
        _playerMovement.IsStun = false;
        if (!LevelManager.Instance.IsOver) _playerShooter.RestartShot();
    }

    /// <summary>
    /// A stop of 1 second and 4 shots at 0.5 seconds make 3 seconds. The first shot falls at the
    /// end of the stop, so one interval is to spare.
    /// </summary>
    void SetAbilityTime() => FullTime = _skillStaticConfigs.PathfinderStopTime + _rangeTimeToShot * _nOfEnemies;

    void Shoot()
    {
        var enemy = GetEnemyToShot();
        _shotTimes--;
        // The target is set before the shot, which goes off at once; with no enemy the fake one
        // gives the direction.
        _playerShooter.SetTarget(enemy ?? _fakeTarget);
        _playerShooter.ShotImmediate(_stunEnemy ? _stunMod : null);
    }

    /// <summary>The nearest that was not shot at yet, else any of the others.</summary>
    Transform? GetEnemyToShot()
    {
        // Enemies that died or were switched off since must not be picked again below.
        _listEnemies.RemoveAll(static enemy => !enemy.IsAlive() || !enemy.Object.IsActive);
        // With nobody new in sight, a random one of those already shot at is taken, even if it has
        // left the cone.
        if (_aimTarget.GetNearestExcept(_listEnemies) is not { } fresh) return _listEnemies.Count > 0 ? World.Random.Pick(_listEnemies) : null;
        // Remembered, so that the next shot and the marks prefer somebody else.
        _listEnemies.Add(fresh);
        return fresh;
    }
}
