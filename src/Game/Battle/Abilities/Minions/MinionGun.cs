/*
 * Runs an escort's gun from the squad's PlayerShooterInfo, which supplies the target state. Init
 * must come first: until it has built the shoot strategies, OnStep does nothing. OnStep then times
 * the shots and triggers the animator, which holds Fire as its callback, and Fire runs the
 * strategies. UpgradeRank rebuilds strategies and fire delay from the next rank of the same row.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Fires at whom the squad's gun aims at. Its rows stand in a table of their own; the rarity only changes its looks.</summary>
[Partner]
public sealed class MinionGun : Component
{
    const int LastRank = 2;

    [Setting("Its row in the table of escorts.")] WMGunType _gunType;
    [Setting] AGunAnimator _gunAnimator;
    [Setting("By rarity; one of them is shown.")] SceneObject[] _rankModel = [];
    [Setting("The part that turns.")] Transform _gunRotateRig;
    [Setting("The muzzle; it looks where shots go.")] Transform _mainBarrel;
    [Inject] readonly WMModifierCreator _modifierCreator;
    [Inject] readonly PrisonerMinionGunBlueprint _minionGunBlueprint;
    [Inject] readonly WMShootStrategyBlueprint _shootStrategyBlueprint;

    WMShootStrategyWrapper? _shootStrategyWrapper;
    IWMRotateStrategy _iWMRotateStrategy;
    PlayerShooterInfo _playerShooterInfo;
    float _deltaTimePerShoot, _timeElapsed;
    int _currentRankIndex;
    bool _hasTarget;

    public void Init(PlayerShooterInfo shooterInfo, int rank)
    {
        _playerShooterInfo = shooterInfo;
        _iWMRotateStrategy = WMRotateStrategyCreator.CreateRotator(_minionGunBlueprint[_gunType].RotateStrategy);
        _iWMRotateStrategy.Init(shooterInfo, _gunRotateRig);
        // The data starts at rank 0 whatever rank is passed in; that argument only picks the
        // model.
        _currentRankIndex = 0;
        TakeGunOfRank();
        ShowRank(rank);
    }

    /// <summary>The next better gun of its row, with the looks of that rank.</summary>
    public void UpgradeRank()
    {
        if (_currentRankIndex == LastRank) return;
        _currentRankIndex++;
        TakeGunOfRank();
        ShowRank(_currentRankIndex);
    }

    public void RotateGun() => _iWMRotateStrategy.Rotate();

    protected override void OnStep()
    {
        if (_shootStrategyWrapper is null) return;
        _timeElapsed += GameTime.StepLength;
        bool had = _hasTarget;
        _hasTarget = _playerShooterInfo.HasTarget;
        // Compares with the last step: losing the target cancels aiming once, further steps
        // without one cancel shooting, and gaining one starts aiming once.
        if (had && !_hasTarget) _gunAnimator.CancelAiming();
        else if (!_hasTarget) _gunAnimator.CancelShooting();
        else if (!had) _gunAnimator.StartAiming();
        // The timer also runs without a target, so a gun that has waited long enough shoots in the
        // step that it gets one.
        if (!_hasTarget || _timeElapsed <= _deltaTimePerShoot) return;
        _timeElapsed = 0;
        _gunAnimator.TriggeredShoot();
    }

    void TakeGunOfRank()
    {
        var row = _minionGunBlueprint[_gunType].GunRankCollection.GetDataByRank(_currentRankIndex);
        // This method runs again at each upgrade, so the old listener goes before Fire is
        // registered.
        _gunAnimator.ClearListener();
        _gunAnimator.Init(Fire);
        _shootStrategyWrapper = new WMShootStrategyWrapper(CreateStrategies(row.ShootStrategies));
        // Shots per second become seconds per shot: a rate of 2 gives 0.5.
        _deltaTimePerShoot = 1 / row.FireRate;
    }

    void ShowRank(int rank)
    {
        for (int i = 0; i < _rankModel.Length; i++) _rankModel[i].SetActive(i == rank);
    }

    void Fire() => _shootStrategyWrapper!.Shoot(null, null);

    List<AWMShootStrategy> CreateStrategies(int[] ids)
    {
        // The bullet of the first id serves all strategies of the rank, so the list must not be
        // empty.
        var mainBullet = World.Content.Template(_shootStrategyBlueprint[ids[0]].BulletPath);
        var strategies = new List<AWMShootStrategy>();
        foreach (int id in ids)
        {
            var strategy = _modifierCreator.CreateShootStrategy(id, (int)WMBulletType.Projectile, -1, -1);
            strategy.Init(new ShootInputParam(_playerShooterInfo, _mainBarrel, mainBullet, null, Transform), _gunAnimator);
            strategies.Add(strategy);
        }
        return strategies;
    }
}
