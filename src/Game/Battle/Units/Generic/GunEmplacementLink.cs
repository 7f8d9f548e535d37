namespace Drellix.Game.Battle.Units;

/// <summary>Joins a gunner to his emplacement: he turns with it, and dies with it.</summary>
public sealed class GunEmplacementLink : Component
{
    const float Deadly = 100000;

    [Setting("The part that turns.")] Transform _emplacementRotate;
    [Setting("The gunner.")] Transform _shooter;
    [Setting] BaseEnemy _combat;

    protected override void OnStep()
    {
        if (_emplacementRotate.IsAlive()) _shooter.Rotation = _emplacementRotate.Rotation;
        else if (!_combat.IsDestroyed()) _combat.TakeDamage(new DamageInfo(Deadly, 0, WMGunType.Neutral, KilledBy.PlayerShot));
    }
}
