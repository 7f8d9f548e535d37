namespace Drellix.Game.Battle.Squad;

/// <summary>
/// The gun of one vehicle. In each physics step its strategies look for targets and its rotate strategy turns it. When a shot
/// is due, its animator chooses the instant, and then each strategy fires.
/// </summary>
[Partner]
public class GunProcessor : Component
{
    /// <summary>Seconds that the shot animation takes at least.</summary>
    const float ShortestClip = 0.02f;

    /// <summary>Seconds that make no difference to a shot.</summary>
    const float Instant = 0.0005f;

    [Setting("The vehicle that carries it.")] public int VehicleID { get; private set; }
    [Setting] AGunAnimator gunAnimator;
    [Setting("The part that turns.")] Transform rotateRig;
    [Setting("The muzzle; it looks where shots go.")] Transform mainBarrel;
    [Setting("From where targets are looked for.")] Transform gunRoot;
    [Setting("Plays the shot animation faster where shots follow each other faster.")] bool _applySpeedRatio = true;
    [Setting("Seconds of the shot animation.")] float _shootAnimTime = 0.2f;
    [Setting("Seconds of rest between two.")] float _minRestAnimationTime = 0.1f;
    [Inject] protected readonly UserRecordManager _recordManager;
    [Inject] readonly WMModifierCreator _modifierCreator;
    [Inject] readonly WeaponModSkillBlueprint _weaponModSkillBlueprint;
    [Inject] readonly WeaponModBlueprint _weaponModBlueprint;
    [Inject] readonly WMShootStrategyBlueprint _shootStrategyBlueprint;
    [Inject] readonly WeaponBulletTypeBlueprint _weaponBulletTypeBlueprint;
    [Inject] readonly GunProcessorBlueprint _gunProcessorBlueprint;

    float _timeElapsed, _deltaTimePerShoot;
    bool _hasTarget;

    public AGunAnimator GunAnimator => gunAnimator;

    public Transform GunRoot => gunRoot;

    public PlayerShooterInfo ShooterInfo { get; private set; }

    public WMShootStrategyWrapper? AWmShootStrategies { get; private set; }

    public IWMRotateStrategy IWmRotateStrategy { get; private set; }

    /// <summary>What the shot that is being fired does besides when it hits; usual ones have nothing.</summary>
    public List<AWMBulletInstantContactModifier>? InstantContacts { private get; set; }

    /// <summary>Once, when the squad is on the field.</summary>
    public virtual void Init(PlayerShooterInfo shooterInfo)
    {
        ShooterInfo = shooterInfo;
        IWmRotateStrategy = CreateRotator();
        IWmRotateStrategy.Init(shooterInfo, rotateRig);
        gunAnimator.Init(Shoot);
        CalculateDeltaTime(shooterInfo.currentFireRate);
        CalculateAnimationSpeed(shooterInfo.currentFireRate);
        AWmShootStrategies = new WMShootStrategyWrapper(CreateStrategies());
        if (IsOn) AWmShootStrategies.OnActive();
    }

    /// <summary>Aims, in each physics step while the vehicle is on the field.</summary>
    public void UpdateTimeElapsed(float deltaTime)
    {
        _timeElapsed += deltaTime;
        AWmShootStrategies!.FindTarget();
        IWmRotateStrategy.Rotate();
    }

    /// <summary>Fires when a shot is due, in each physics step in which the squad stands.</summary>
    public void GPUpdate()
    {
        TellAnimator(ShooterInfo.HasTarget);
        if (!_hasTarget || _timeElapsed < _deltaTimePerShoot - Instant) return;
        // Only a gun that has fired without a pause takes the rest of the step along.
        float over = _timeElapsed - _deltaTimePerShoot;
        _timeElapsed = over < GameTime.StepLength - Instant ? over : 0;
        gunAnimator.TriggerShoot();
    }

    /// <summary>The usual rate is rounded to whole steps. Bonuses count exactly from there: a small one would be lost in a step, or grow to one.</summary>
    /// <param name="firerate">Shots a second.</param>
    public void CalculateDeltaTime(float firerate)
    {
        float usual = ShooterInfo.defaultFireRate;
        _deltaTimePerShoot = usual > 0 ? StepsBeyond(1 / usual) * (usual / firerate) : float.PositiveInfinity;
    }

    public void CalculateAnimationSpeed(float firerate)
    {
        if (!_applySpeedRatio) return;
        float left = MathF.Max(ShortestClip, 1 / firerate - _minRestAnimationTime);
        gunAnimator.SetShootClipSpeed(MathF.Max(1, _shootAnimTime / left));
    }

    protected virtual IWMRotateStrategy CreateRotator() => WMRotateStrategyCreator.CreateRotator(_gunProcessorBlueprint[VehicleID].RotateStrategy);

    protected virtual void Shoot() => AWmShootStrategies!.Shoot(null, InstantContacts);

    protected override void OnEnabled() => AWmShootStrategies?.OnActive();

    protected override void OnDisabled() => AWmShootStrategies?.OnDeActive();

    /// <summary>The seconds after which more time than that has passed.</summary>
    static float StepsBeyond(float seconds)
    {
        float passed = 0;
        while (passed <= seconds) passed += GameTime.StepLength;
        return passed;
    }

    void TellAnimator(bool hasTarget)
    {
        if (_hasTarget && !hasTarget) gunAnimator.CancelAiming();
        else if (!_hasTarget && hasTarget) gunAnimator.StartAiming();
        else if (!hasTarget) gunAnimator.CancelShooting();
        _hasTarget = hasTarget;
    }

    /// <summary>Those that are built in, then those of the fitted weapon mod.</summary>
    List<AWMShootStrategy> CreateStrategies()
    {
        var strategies = new List<AWMShootStrategy>();
        int[] builtIn = _weaponModSkillBlueprint[VehicleID].ShootStrategies;
        Add(builtIn, null, -1, -1);
        if (_recordManager.GetModItemByMapID(_recordManager.GetModMapIDConstrainOfVehicle(VehicleID)) is not { } mod) return strategies;
        var mainBullet = World.Content.Template(_shootStrategyBlueprint[builtIn[0]].BulletPath);
        Add(_weaponModSkillBlueprint[_weaponModBlueprint[mod.ID].SkillIDs[0]].ShootStrategies, mainBullet, mod.ID, mod.SubLevel);
        return strategies;

        void Add(int[] ids, SceneObject? bullet, int modId, int skillLevel)
        {
            int bulletType = (int)_weaponBulletTypeBlueprint[VehicleID].BulletType;
            foreach (int id in ids)
            {
                var strategy = _modifierCreator.CreateShootStrategy(id, bulletType, modId, skillLevel);
                strategy.Init(new ShootInputParam(ShooterInfo, mainBarrel, bullet, this, gunRoot), null);
                strategies.Add(strategy);
            }
        }
    }
}
