namespace Drellix.Game.Battle.Bosses;

/// <summary>How a boss comes into its arena, where it does more than stand there.</summary>
public abstract class ABossStartMove : Component
{
    /// <param name="onMoveEnd">Called once, when the boss has arrived.</param>
    public abstract void Move(Action onMoveEnd);
}
