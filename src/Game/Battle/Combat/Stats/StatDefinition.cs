namespace Drellix.Game.Battle.Combat.Stats;

/// <summary>The stats of a vehicle in battle.</summary>
public enum StatDefinition
{
    Health = 0,
    Damage = 1,
    ContactDamage = 2,
    Defense = 3,
    DamageReduction = 4,
    MovementSpeed = 5,
    AttackSpeed = 6,
    CriticalChance = 7,
    CriticalMultiply = 8,
    BulletSpeed = 9,
    LifeTime = 10,
    RegenCDSpeed = 11,
}
