namespace Drellix.Game.Battle.Combat.BuffSystem;

/// <summary>What a buff does to the one that carries it. The stat kinds have an enumeration of their own.</summary>
public enum BuffType
{
    Disarm = 0,
    Root = 1,
    Slow = 2,
    StatsChange = 3,
    CastBuff = 4,
    CastBullet = 5,
    Stun = 6,
    Cleanse = 7,
    DOT = 8,
    KnockBack = 9,
}
