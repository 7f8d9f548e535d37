/*
 * Cuts all damage to 0 and fires a speed signal at both ends of a run, whose upgraded form takes
 * its length from the tables and heals when the clock runs out.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Nothing harms the squad, and it drives faster. The stronger one repairs it in the end.</summary>
public sealed class ImmortalShield : ADefendPower
{
    const float SpeedFactor = 1.2f;

    [Setting(PlaysOnce = true)] SceneObject? _healEffect;
    [Inject] readonly PlayerCombat _combat;

    readonly PlayerSpeedChangedSignal _playerSpeedChangedSignal = new() { classType = typeof(ImmortalShield) };
    bool _isUpgraded;

    public override void ApplyEffect()
    {
        // The latest grant decides: a plain one during an upgraded run also cancels the healing at
        // its end.
        _isUpgraded = false;
        RunFor(_powerTime);
    }

    public override void ApplyUpgradeEffect()
    {
        _isUpgraded = true;
        RunFor(_staticConfigs.ForceShieldUpgradeTime);
    }

    public override void Defend(float baseDamage, out float damage) => damage = 0;

    public override int GetOutDamageOnly(float baseDamage) => 0;

    protected override void Begin() => ChangeSpeed(SpeedFactor, plus: true);

    protected override void Finish() => ChangeSpeed(1, plus: false);

    protected override void Expire()
    {
        // Ends the run first, so the speed signal of Finish goes out before the healing. Only the
        // clock leads here; a direct ForceStop, as on PlayerDieSignal, heals nothing.
        base.Expire();
        if (!_isUpgraded) return;
        if (_healEffect is not null) PoolServices.SpawnEffect(_healEffect, _combat.Transform.Position, GameServices.RotIdentity, _combat.Transform);
        _combat.Healing(0, _staticConfigs.ForceShieldHealing, isExtra: false, includeFX: false);
    }

    void ChangeSpeed(float factor, bool plus)
    {
        _playerSpeedChangedSignal.valuePercent = factor;
        _playerSpeedChangedSignal.plus = plus;
        _signalBus.Fire(_playerSpeedChangedSignal);
    }
}
