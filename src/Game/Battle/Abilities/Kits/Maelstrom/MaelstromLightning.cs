namespace Drellix.Game.Battle.Abilities;

/// <summary>Lets lightning leap from the vehicle to the target of its gun, and on to others.</summary>
[Partner]
public sealed class MaelstromLightning : Component
{
    [Setting] GunProcessor _gunProcessor;
    [Setting("Targets of one lightning.")] int _bounceTimes = 4;

    /// <summary>More targets.</summary>
    public int BonusBounces { get; set; }

    /// <param name="damageMultiply">Share of the squad's damage a second.</param>
    public void ShootLightning(Transform source, float damageMultiply)
    {
        if (_gunProcessor.ShooterInfo.HasTarget)
            LinkedLightningBullet.Cast(source.Position, _gunProcessor.ShooterInfo.GetFirstTarget()!, _bounceTimes + BonusBounces, damageMultiply);
    }
}
