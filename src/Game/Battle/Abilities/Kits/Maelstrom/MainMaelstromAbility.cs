namespace Drellix.Game.Battle.Abilities;

/// <summary>Charges the gun: its shots may let a chain of lightning go.</summary>
public sealed class MainMaelstromAbility : NewVehicleAbility
{
    [Setting] MaelstromLightning _maelstromLightning;
    [Setting] AGunAnimator _gunAnimator;
    [Setting("While it runs.")] SceneObject _stormShieldEffect;

    float _rate, _counter;

    public override int VehicleID => VehicleConstants.MAELSTROM;

    /// <summary>Seconds from one lightning to the next at least.</summary>
    public float ProcCd { get; set; }

    /// <summary>Damage of a lightning as a share of what the squad does in a second.</summary>
    public float PercentDamage { get; set; }

    /// <summary>Share of that damage while the skill rests; without one there is no lightning then.</summary>
    public float PassiveShare { get; set; }

    protected override void SetUpConfigAbility()
    {
        FullTime = _skillStaticConfigs.MaelstromAbilityTime;
        ProcCd = _skillStaticConfigs.MaelstromProcCD;
        _rate = _skillStaticConfigs.MaealstromRate;
    }

    protected override void OnEnabled() => _gunAnimator.AddActionTriggerShot(OnPlayerGunShoot);

    protected override void OnDisabled()
    {
        _gunAnimator.RemoveActionTriggerShot(OnPlayerGunShoot);
        base.OnDisabled();
    }

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        _counter = 0;
        _stormShieldEffect.Show();
    }

    protected override void OnDeActiveAbility()
    {
        base.OnDeActiveAbility();
        _stormShieldEffect.Hide();
    }

    protected override void OnStep()
    {
        _counter += GameTime.StepLength;
        base.OnStep();
    }

    void OnPlayerGunShoot()
    {
        float share = IsActive ? 1 : PassiveShare;
        if (share <= 0 || _counter < ProcCd || !GameServices.GetResultByRate(_rate)) return;
        _counter = 0;
        _maelstromLightning.ShootLightning(Transform, PercentDamage * share);
    }
}
