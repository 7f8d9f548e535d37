namespace Drellix.Game.Battle.Squad;

/// <summary>Circles something that moves.</summary>
public sealed class MoveAroundObject : CircleAroundTargetStrategy
{
    public Transform Turret { get => _turret; set => _turret = value; }

    /// <summary>The angle is that of its place now, all the way round.</summary>
    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        Init();
        return base.ComputeNextMovement(deltaTime);
    }
}
