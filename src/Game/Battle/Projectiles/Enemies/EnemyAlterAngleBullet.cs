namespace Drellix.Game.Battle.Projectiles;

/// <summary>Takes another way once, after some time.</summary>
public sealed class EnemyAlterAngleBullet : EnemyBulletBaseVly
{
    [Setting("Seconds since the shot.")] float _timeAlter = 0.5f;
    [Setting("Degrees, counter-clockwise.")] float _angleAlter;

    bool _altered;

    public void SetAlterData(float timeAlter, float angleAlter)
    {
        _timeAlter = timeAlter;
        _angleAlter = angleAlter;
    }

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _altered = false;
    }

    public override void UpdateMove(float deltaTime)
    {
        if (_shooting && !_altered && _selfTimeCount >= _timeAlter)
        {
            _altered = true;
            MAngle += _angleAlter;
            Transform.Rotation = Heading.OfShot(MAngle);
        }
        base.UpdateMove(deltaTime);
    }
}
