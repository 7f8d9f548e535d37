namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies by its trajectories, and acts on what its trigger touches.</summary>
public abstract class AWMProjectile : AWMPlayerBullet
{
    public override WMBulletType BulletType => WMBulletType.Projectile;

    protected override void OnTriggerEnter(Contact contact)
    {
        var other = contact.Other;
        if (other.Object.Layer is Layers.PlayerShield or Layers.Inert) return;
        OnContactSolve(new ContactSolveInfo(other, other.ClosestPoint(Transform.Position.Flat()).At(0)));
    }
}

/// <summary>The bullet of most guns.</summary>
public sealed class WMLinearProjectile : AWMProjectile;
