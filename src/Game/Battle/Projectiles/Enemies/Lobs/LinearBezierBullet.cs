namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies straight to its mark, with the speed of its table.</summary>
public sealed class LinearBezierBullet : ACurveMissile
{
    public LinearBezierBullet()
    {
        _sqrtRange = 9;
        _acceleration = 0;
    }

    /// <param name="points">Its start and its goal.</param>
    public override void Shoot(float deltaTime, Vector3[] points)
    {
        _flyTime = Vector3.Distance(points[0], points[1]) / _speed * GameTime.StepLength;
        base.Shoot(deltaTime, points);
    }

    /// <summary>Here and now, without its mark.</summary>
    public void Explode() => BurstInFlight();

    protected override void Hurt() => HurtSquadWithin(MathF.Sqrt(_sqrtRange + GameServices.PlayerSize * GameServices.PlayerSize));
}
