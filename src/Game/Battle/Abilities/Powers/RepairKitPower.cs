/*
 * Heals the moment it is granted and never calls RunFor, so it has no clock, stays inactive, and
 * each further grant heals again.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Repairs at once. With the stronger one the rest becomes a shield.</summary>
public sealed class RepairKitPower : AStatPower
{
    [Setting(PlaysOnce = true)] SceneObject? _healEffect;
    [Inject] readonly PlayerCombat _combat;

    public override void ApplyEffect()
    {
        ShowEffect();
        // ShowEffect has already spawned the picture, and the healing is told to bring none.
        _combat.Healing(0, _staticConfigs.NormalRepairKitHeal, isExtra: false, includeFX: false);
    }

    public override void ApplyUpgradeEffect()
    {
        ShowEffect();
        _combat.HealingUpgrade(_staticConfigs.UpgradedRepairKitHeal);
    }

    void ShowEffect()
    {
        if (_healEffect is not null) PoolServices.SpawnEffect(_healEffect, _combat.Transform.Position, GameServices.RotIdentity, _combat.Transform);
    }
}
