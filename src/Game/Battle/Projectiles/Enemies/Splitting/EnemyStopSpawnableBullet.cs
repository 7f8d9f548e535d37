namespace Drellix.Game.Battle.Projectiles;

/// <summary>Flies for a while, then stands where it is until its time is over.</summary>
public class EnemyStopSpawnableBullet : EnemySpawnableBullet
{
    [Setting("Seconds of the flight; -1 for all its time.")] float _flyTime = -1;

    public override void UpdateMove(float deltaTime)
    {
        if (_flyTime < 0 || _selfTimeCount + deltaTime <= _flyTime) base.UpdateMove(deltaTime);
        else Stay(deltaTime);
    }

    /// <summary>Its time goes on, and it may split.</summary>
    protected void Stay(float deltaTime)
    {
        if (!_shooting) return;
        _selfTimeCount += deltaTime;
        ResolveRelease();
    }
}
