namespace Drellix.Game.Battle.Units;

/// <summary>Answers one question about an actor, mostly once in a physics step.</summary>
public abstract class ACondition : Component
{
    /// <summary>Of the actor.</summary>
    protected SignalBus _bus;

    /// <summary>Groups pass it on to their members.</summary>
    public virtual void Init(SignalBus signalBus) => _bus = signalBus;

    /// <summary>Some count how often they are asked.</summary>
    public abstract bool IsFilled();

    /// <summary>Forgets what it has counted, since its action is over.</summary>
    public virtual void ClearData()
    {
    }
}
