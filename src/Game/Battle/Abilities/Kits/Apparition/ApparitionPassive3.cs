namespace Drellix.Game.Battle.Abilities;

/// <summary>One shield for nothing, once in a battle, when health is low. After each break the others hold for a moment.</summary>
public sealed class ApparitionPassive3() : APassiveAbility(VehicleConstants.APPARITION, 3)
{
    [Setting] MainApparitionAbility _apparition;
    [Inject] readonly PlayerCombat _playerCombat;

    bool _isActived;

    protected override void OnCreated()
    {
        if (!IsUnlockPassive) return;
        _signalBus.Subscribe<PlayerHealthChangeSignal>(OnHealthChange);
        _apparition.ShieldDestroyed += OnDestroyShield;
    }

    void OnHealthChange(PlayerHealthChangeSignal signal)
    {
        float lost = 100 - signal.currentHealth / signal.maxHealth * 100;
        if (_isActived || signal.slot != Slot || signal.currentHealth <= 0 || lost <= GetStat(SkillConstants.APPARITION_PS3_CHECK_HP)) return;
        _isActived = true;
        // The hit that took the health would break it at once.
        _playerCombat.Later(Wait.Step, BuffShield);
    }

    void BuffShield()
    {
        if (OwnerStats is { health: > 0 }) _apparition.AddShield(1);
    }

    void OnDestroyShield()
    {
        if (_apparition.CountShield == 0) return;
        _apparition.HoldShield = true;
        _playerCombat.Later(Wait.Seconds(GetStat(SkillConstants.APPARITION_PS3_TIME)), EndHold);
    }

    void EndHold() => _apparition.HoldShield = false;
}
