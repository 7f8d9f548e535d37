namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns its hull as slowly as so much weight does.</summary>
public sealed class Boss75TankMoveAction : TankMoveWithSound
{
    public Boss75TankMoveAction() => _rotateSpeed = 60;
}
