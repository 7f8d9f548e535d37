namespace Drellix.Game.Battle.Combat.Hits;

/// <summary>Whatever shows its health to buffs.</summary>
public interface IVulnerably
{
    float MaxHealth { get; }

    float Health { get; }

    /// <summary>Where bullets and effects aim.</summary>
    Transform GetColliderTarget();
}
