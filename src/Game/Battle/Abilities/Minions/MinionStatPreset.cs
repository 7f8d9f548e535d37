namespace Drellix.Game.Battle.Abilities;

/// <summary>What a freed prisoner brings to the whole squad.</summary>
public enum MinionBuffType { AttackSpeed, Damage, MaxHP }

public enum MinionRarityRank { Bronze, Silver, Gold }

/// <summary>A freed prisoner who offers to ride along.</summary>
public sealed record MinionStatPreset(WMGunType GunType, MinionBuffType BuffType, MinionRarityRank RarityRank)
{
    public static readonly WMGunType[] GunTypes = [WMGunType.Kinetic, WMGunType.Energy, WMGunType.Crush];

    /// <param name="ratioWeight">Of the rarities. Without any weight he is a common one.</param>
    public static MinionStatPreset Randomize(IReadOnlyList<float> ratioWeight)
    {
        var random = World.Current.Random;
        int rarity = GameServices.GetIndexFromWeightRandom(ratioWeight);
        return new MinionStatPreset(
            random.Pick(GunTypes),
            (MinionBuffType)random.Range(0, GameServices.GetEnumCount<MinionBuffType>()),
            (MinionRarityRank)Math.Clamp(rarity, 0, (int)MinionRarityRank.Gold));
    }
}
