/*
 * Heals the player by the rate from Setup when the item takes effect, and plays the optional
 * healing effect at the player when it despawns; Setup has to come first, since the rate starts at
 * 0.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>Heals the vehicle on the field.</summary>
public sealed class HealPotionItem : AItem
{
    [Setting("Shown at the squad.", PlaysOnce = true)] SceneObject? _healingEffect;

    float _healingRate;

    /// <param name="healRate">Percent of full health.</param>
    public void Setup(float healRate) => _healingRate = healRate;

    public override void TakeEffect()
    {
        _player.Get<PlayerCombat>()!.Healing(0, _healingRate, false, false);
        AudioManager.Play2DSfx("fast_heal");
    }

    public override void DeSpawn()
    {
        base.DeSpawn();
        if (_healingEffect is not null) PoolServices.SpawnEffect(_healingEffect, _player.Transform.Position, GameServices.RotIdentity, _player.ModelTrans);
    }
}
