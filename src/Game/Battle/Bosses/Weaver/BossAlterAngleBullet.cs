namespace Drellix.Game.Battle.Bosses;

/// <summary>Flies down the map and turns away once, at a line across it.</summary>
public sealed class BossAlterAngleBullet : ATurningBullet
{
    [Setting("The line, on the y axis of the world.")] float _yPosAlter;

    protected override bool IsTimeToTurn => Transform.Position.Y <= _yPosAlter;

    protected override Vector3 PlaceOfTurn => Transform.Position with { Y = _yPosAlter };

    public void SetAlterData(float yPosition, float angleAlter) => (_yPosAlter, _angleAlter) = (yPosition, angleAlter);
}
