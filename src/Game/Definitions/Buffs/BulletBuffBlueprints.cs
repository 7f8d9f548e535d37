namespace Drellix.Game.Definitions.Buffs;

/// <summary>The enemies whose bullets carry buffs.</summary>
[BlueprintReader("BulletBuff")]
public sealed class BulletBuffBlueprints : GenericBlueprintByRow<int, BulletWithBuffRecord>;

public sealed class BulletWithBuffRecord
{
    /// <summary>The enemy that fires the bullets.</summary>
    [RowOf<EnemyBlueprint>]
    public int BulletID { get; init; }

    [RowOf<BuffBlueprints>]
    public int[] BuffIDs { get; init; }
}
