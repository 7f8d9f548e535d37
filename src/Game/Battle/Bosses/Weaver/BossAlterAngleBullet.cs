namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies down the map and turns away once, at a line across it.</summary>
public sealed class BossAlterAngleBullet : EnemyBulletBaseVly
{
    [Setting("The line, on the y axis of the world.")] float _yPosAlter;
    [Setting("Degrees, counter-clockwise.")] float _angleAlter;

    bool _altered;

    public void SetAlterData(float yPosition, float angleAlter)
    {
        _yPosAlter = yPosition;
        _angleAlter = angleAlter;
    }

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _altered = false;
    }

    public override void UpdateMove(float deltaTime)
    {
        if (_shooting && !_altered && Transform.Position.Y <= _yPosAlter)
        {
            _altered = true;
            MAngle += _angleAlter;
            Transform.Place(Transform.Position with { Y = _yPosAlter }, Heading.OfShot(MAngle));
        }
        base.UpdateMove(deltaTime);
    }
}
