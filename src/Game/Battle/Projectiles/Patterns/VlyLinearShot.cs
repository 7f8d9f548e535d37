namespace Drellix.Game.Battle.Projectiles;

/// <summary>One bullet after the other, all the same way.</summary>
public class VlyLinearShot : VlyBaseShot
{
    [Setting("Seconds between two bullets.")] protected float _betweenDelay = 0.1f;

    protected override IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _bulletNum; i++)
        {
            if (i > 0 && _betweenDelay > 0) yield return Wait.Seconds(_betweenDelay);
            if (!Fire(_angle)) yield break;
        }
    }
}

/// <summary>One bullet after the other, at the target.</summary>
public class VlyLinearLockOnShot : VlyLinearShot
{
    public override bool LockOnShot => true;
}
