namespace Drellix.Game.Battle.Units;

/// <summary>What the battle adds to the health of enemies that are still to come.</summary>
public sealed class EnemyStatLevelModifier
{
    /// <summary>Percent.</summary>
    public float HealthAdditional { get; private set; }

    public void AddHealthMod(float additional) => HealthAdditional += MathF.Max(0, additional);
}
