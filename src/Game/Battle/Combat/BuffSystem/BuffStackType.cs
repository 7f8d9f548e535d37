namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>What happens when a buff is added again.</summary>
public enum BuffStackType
{
    StackOverwrite = 0,
    StackIndependent = 1,
    UnStackable = 2,
}
