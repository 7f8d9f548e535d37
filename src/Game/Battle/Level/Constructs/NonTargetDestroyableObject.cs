namespace Drellix.Game.Battle.Level;

/// <summary>A crate, barrel or fence that breaks but is no target of guns.</summary>
[Coming]
public class NonTargetDestroyableObject : Component;

public sealed class NonTargetDestroyableObjectDestroyedSignal
{
    public NonTargetDestroyableObject theObject = null!;
    public KilledBy killedBy;
    public bool blockDropItems;
}
