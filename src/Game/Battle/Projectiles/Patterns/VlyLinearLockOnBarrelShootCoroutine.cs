namespace Drellix.Game.Battle.Projectiles;

/// <summary>One bullet after the other ahead of the gun, which is told to aim before each.</summary>
public sealed class VlyLinearLockOnBarrelShootCoroutine : VlyLinearLockOnShot
{
    [Setting("Before each bullet.")] Calls _aimFireCallBack = new();
    [Setting("Seconds from there to the bullet.")] float _aimTime = 0.1f;

    protected override string? Mistake => base.Mistake ?? RigMissing;

    protected override IEnumerable<Wait> Volley()
    {
        for (int i = 0; i < _bulletNum; i++)
        {
            if (i > 0) yield return Wait.Seconds(_betweenDelay);
            _aimFireCallBack.Run();
            yield return Wait.Seconds(_aimTime);
            AimTarget();
            if (!Fire(_angle)) yield break;
        }
    }
}
