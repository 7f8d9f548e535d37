using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Puts up shields that circle the squad. Each hit breaks one; they stay until then, whoever drives.</summary>
public sealed class MainApparitionAbility : NewVehicleAbility
{
    [Setting] ApparitionShieldGroup _shieldGroup;
    [Setting("Effect where a shield breaks.", PlaysOnce = true)] SceneObject? _breakEffect;
    [Setting("Sound as a shield breaks.", Names = "Sound")] string _sfxBreak = "";
    [Inject] readonly DrellixPlayer _player;

    BuffHUDSender _buffHUDSender;
    int _maxCountShield, _addShield;

    /// <summary>With one shield less than before.</summary>
    public event Action? ShieldDestroyed;

    /// <summary>With the number of new ones.</summary>
    public event Action<int>? ShieldsAdded;

    public override int VehicleID => VehicleConstants.APPARITION;

    public int CountShield { get; private set; }

    /// <summary>Hits break none meanwhile.</summary>
    public bool HoldShield { get; set; }

    public void AddMaxShields(int number) => _maxCountShield += number;

    public void AddShield(int number)
    {
        int added = Math.Min(_maxCountShield, CountShield + number) - CountShield;
        if (added <= 0) return;
        CountShield += added;
        _shieldGroup.Show(CountShield);
        for (int i = 0; i < added; i++) _player.AddBuff(BuffDefinition.APPARITION_ADD_SHIELD, null, _player);
        ShowCount();
        ShieldsAdded?.Invoke(added);
    }

    protected override void OnCreated()
    {
        _buffHUDSender = new BuffHUDSender(_signalBus, BuffHUDType.ApparitionAbility);
        _shieldGroup.Transform.SetParent(_player.Transform, false);
        Listen<PlayerHitSignal>(OnDestroyShield);
        Listen<PlayerRespawnSignal>(StrengthenAgain);
        base.OnCreated();
    }

    /// <summary>The skill is over at once.</summary>
    protected override void SetUpConfigAbility()
    {
        FullTime = 0;
        _maxCountShield = _skillStaticConfigs.ApparitionMaxCountShield;
        _addShield = _skillStaticConfigs.ApparitionAddShield;
    }

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        _buffHUDSender.FireActiveBuffSignal();
        AddShield(_addShield);
    }

    /// <summary>Shields go with the vehicle, and their bonuses with them: its next life begins without any.</summary>
    protected override void OnVehicleDie()
    {
        base.OnVehicleDie();
        CountShield = 0;
        HoldShield = false;
        _shieldGroup.Show(0);
        _player.EndBuff(BuffDefinition.APPARITION_ADD_SHIELD);
        _player.EndBuff(BuffDefinition.APPARITION_ADD_DEF);
        ShowCount();
    }

    /// <summary>The loss of another vehicle has ended all buffs, but not the shields. Those put up since have theirs.</summary>
    void StrengthenAgain()
    {
        int missing = CountShield - (_player.GetBuffById(BuffDefinition.APPARITION_ADD_SHIELD)?.StackCount ?? 0);
        for (int i = 0; i < missing; i++) _player.AddBuff(BuffDefinition.APPARITION_ADD_SHIELD, null, _player);
        ShieldsAdded?.Invoke(missing);
    }

    void OnDestroyShield()
    {
        if (CountShield == 0 || HoldShield) return;
        CountShield--;
        ShowCount();
        _player.ReduceStackBuff(BuffDefinition.APPARITION_ADD_SHIELD);
        if (_breakEffect is not null) PoolServices.SpawnEffect(_breakEffect, _shieldGroup.PlaceOf(CountShield), GameServices.RotIdentity);
        if (_sfxBreak.Length > 0) AudioManager.Play2DSfx(_sfxBreak);
        _shieldGroup.Show(CountShield);
        ShieldDestroyed?.Invoke();
    }

    /// <summary>Its icon goes with the last one.</summary>
    void ShowCount() => _buffHUDSender.FireCountDownSignal(CountShield > 0 ? 1 : -1, CountShield);
}
