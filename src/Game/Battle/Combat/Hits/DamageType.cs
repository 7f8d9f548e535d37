namespace Drellix.Game.Battle.Combat.Hits;

/// <summary>Kind of a hit or heal, which also chooses how its number looks.</summary>
public enum DamageType
{
    Normal = 0,
    Critical = 1,
    Ignite = 2,
    RescuePrisoner = 3,
    PlayerHit = 4,
    PlayerHealing = 5,
    PlayerGainVirtualHeal = 6,
    PowerUp = 7,
}
