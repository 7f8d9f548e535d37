namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>What costs an active buff one of its stacks.</summary>
public enum BuffLostStackType
{
    None = 0,
    OnPlayerGetHit = 1,
}
