namespace Drellix.Game.Battle.Bosses;

/// <summary>Lobs a column of bombs.</summary>
public sealed class WagonCanon : Component
{
    [Setting] BezierFreeShot _bezierFreeShot;
    [Setting("Turns the cannon.", Required = true)] Transform _rotateRig;

    /// <param name="speed">Degrees a second.</param>
    public void RotateTo(Transform target, float speed) => Heading.TurnTo(_rotateRig, target.Position, speed);

    /// <param name="distance">World units from one bomb to the next.</param>
    public void ShotHorizontal(Transform target, int bombs, float distance)
    {
        for (int i = 0; i < bombs; i++) _bezierFreeShot.ShootAtTarget(target.Position + Vector3.UnitY * ((i - (bombs - 1) / 2f) * distance));
    }
}
