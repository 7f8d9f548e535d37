namespace Drellix.Game.Battle.Strategies;

/// <summary>
/// Decides where an actor goes; whoever drives it, moves it. Called in this order: <see cref="Init"/> once,
/// <see cref="OnExecute"/> as a run begins, in each physics step <see cref="ComputeNextMovement"/> and then
/// <see cref="ComputeNextRotation"/>, and <see cref="Clear"/> at the end.
/// </summary>
public abstract class AEnemyMoveStrategy : Component
{
    /// <summary>For conditions that wait for the end of a move.</summary>
    public virtual bool IsMoving => true;

    public virtual void Init()
    {
    }

    public virtual void OnExecute()
    {
    }

    /// <returns>The place on the map at the end of this step.</returns>
    public abstract Vector2 ComputeNextMovement(float deltaTime);

    /// <returns>Where the body turns to, as fast as its driver lets it.</returns>
    public abstract Quaternion ComputeNextRotation(float deltaTime);

    public virtual void Clear()
    {
    }
}
