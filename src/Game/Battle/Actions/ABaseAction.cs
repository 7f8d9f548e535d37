namespace Drellix.Game.Battle.Actions;

/// <summary>One step of an actor's script.</summary>
[Coming]
public abstract class ABaseAction : Component
{
    /// <summary>Ends what the action has put off.</summary>
    public CancellationToken CancellationToken => LifeToken;

    public virtual void Execute()
    {
    }
}
