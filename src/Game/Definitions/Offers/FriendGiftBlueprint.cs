/*
 * Serves gift rows in two ways: by a known id, where a missing one gives null, or by a random
 * draw.
 */
namespace Drellix.Game.Definitions.Offers;

/// <summary>Gifts for friends.</summary>
[BlueprintReader("FriendGift"), KeysFromZero]
public sealed class FriendGiftBlueprint : GenericBlueprintByRow<int, FriendGiftRecord>
{
    public FriendGiftRecord? GetRecordGiftAtIndex(int index) => GetValueOrDefault(index);

    /// <summary>
    /// The drawn number is looked up as an id, so the ids must run from 0 without gaps.
    /// </summary>
    public FriendGiftRecord GetRandomRecord() => this[World.Current.Random.Range(0, Count)];
}

public sealed class FriendGiftRecord
{
    public int ID { get; init; }

    /// <summary>What the friend gets.</summary>
    public ResourceRecord FriendPointReceived { get; init; }

    [NotNegative] public ResourceRecord RewardSendOut { get; init; }
}
