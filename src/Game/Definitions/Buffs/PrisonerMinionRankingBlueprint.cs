namespace Drellix.Game.Definitions.Buffs;

/// <summary>Rarities of the freed prisoners, with what each gives the squad in percent.</summary>
[BlueprintReader("PrisonerMinionRanking"), KeysFromZero]
public sealed class PrisonerMinionRankingBlueprint : GenericBlueprintByRow<int, PrisonerMinionRankingRecord>;

public sealed class PrisonerMinionRankingRecord
{
    public int RarityID { get; init; }
    public float RateWeight { get; init; }
    public float BonusAttackSpeed { get; init; }
    public float BonusDamage { get; init; }
    public float BonusMaxHP { get; init; }
}
