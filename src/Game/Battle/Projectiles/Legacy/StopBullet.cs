/*
 * Flies a short way, stops and lies there until its time runs out: SetActive sets the speed and
 * the times for each life, and UpdateMove then goes by _selfTimeCount.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Stops after a short way, and lies in wait there.</summary>
public sealed class StopBullet : SpawnedBullet
{
    /// <summary>Seconds in which it touches nothing.</summary>
    const float HarmlessTime = 0.5f;

    [Setting("Seconds of its flight.")] float _timeToStop = 0.5f;
    [Setting("Seconds for which it then lies there.")] float _timeIdle = 1;
    [Setting("World units a second.")] float _flySpeed = 10;
    [Setting] Collider _collider2D;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        // Stop leaves the speed at 0, so each activation has to set it anew.
        _speed = _flySpeed;
        AutoReleaseTime = _timeToStop + _timeIdle;
        _collider2D.Enabled = false;
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        if (!_shooting) return;
        // With the defaults it begins to touch just as it stops, at 0.5 of its 1.5 seconds.
        _collider2D.Enabled = _selfTimeCount >= HarmlessTime;
        if (_selfTimeCount >= _timeToStop) Stop();
    }

    public void Stop() => _speed = 0;

    protected override void SpawnSplitBullet()
    {
    }
}
