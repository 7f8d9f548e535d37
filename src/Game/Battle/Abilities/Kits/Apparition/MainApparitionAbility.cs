namespace Drellix.Game.Battle.Abilities;

/// <summary>The shields of the Apparition.</summary>
[Coming]
public sealed class MainApparitionAbility : Component
{
    public int countShield { get; private set; }
}
