namespace Drellix.Game.Battle.Abilities;

/// <summary>The powers that the squad has picked up.</summary>
[Coming]
public sealed class PlayerPower : Component
{
    /// <summary>Passes a hit through the powers that defend.</summary>
    public void Defend(float baseDamage, out float damage) => damage = baseDamage;

    /// <summary>What to expect of <see cref="Defend"/>, without using anything up.</summary>
    public void GetInfo(float baseDamage, out float damage) => damage = baseDamage;
}
