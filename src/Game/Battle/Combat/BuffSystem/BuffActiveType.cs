namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>When a buff becomes active and its duration starts.</summary>
public enum BuffActiveType
{
    OnAdd = 0,
    OnTrigger = 1,
}
