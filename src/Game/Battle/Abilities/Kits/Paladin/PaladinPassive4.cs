namespace Drellix.Game.Battle.Abilities;

/// <summary>Once in a battle, when little health is left, it repairs itself and is harder for a while.</summary>
public sealed class PaladinPassive4() : AAlivePassive(VehicleConstants.PALADIN, 4)
{
    /// <summary>Share of health below which it helps.</summary>
    const float LowHealth = 0.2f;

    [Setting("Seconds of the harder armour.")] float _duration = 15;
    [Inject] readonly PlayerCombat _playerCombat;

    readonly StatBonus _defence = new(StatModType.PercentAdd);
    bool _isActived, _isKept;

    protected override void OnCreated() => Own(_defence);

    protected override void Buff()
    {
    }

    /// <summary>A wreck keeps its armour, for its next life.</summary>
    protected override void DeBuff() => _isKept = _isActived;

    protected override void SubscribeSignals()
    {
        base.SubscribeSignals();
        _signalBus.Subscribe<PlayerHealthChangeSignal>(OnHealthChange);
    }

    void OnHealthChange(PlayerHealthChangeSignal signal)
    {
        if (_isActived || !IsPassiveAvailable || signal.slot != Slot) return;
        if (signal.currentHealth <= 0 || signal.currentHealth >= signal.maxHealth * LowHealth) return;
        _isActived = true;
        _defence.Value = GetStat(SkillConstants.PALADIN_PS4_ADD_DEF);
        _defence.PutOn(OwnerStats?.defense);
        // The vehicle may leave the field meanwhile.
        _playerCombat.Later(Wait.Seconds(_duration), EndDefence);
        _playerCombat.Healing(0, GetStat(SkillConstants.PALADIN_PS4_ADD_HP), isExtra: false, includeFX: true);
    }

    void EndDefence()
    {
        if (!_isKept) _defence.TakeOff();
    }
}
