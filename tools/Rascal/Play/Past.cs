using Drellix.Game.Battle.Level;
using Drellix.Game.Definitions.Loading;
using Drellix.Rascal.Pasts;

namespace Drellix.Rascal.Play;

/// <summary>What the player has done before he begins to try everything.</summary>
static class Past
{
    static readonly APast[] _pasts = [.. Heirs.Find<APast>()];

    /// <summary>Each level beyond which something new opens, and the last ones.</summary>
    static readonly int[] _levels = [1, 3, 5, 8, 10, 14, 20, 30, 45, 60, 99, 148, 150];

    /// <summary>Those that are no amounts.</summary>
    static readonly ResourceType[] _things =
    [
        ResourceType.Vehicle, ResourceType.Weapon, ResourceType.Drone, ResourceType.Attachment, ResourceType.Skin, ResourceType.Staff, ResourceType.WeaponMod,
        ResourceType.BattlePassExp, ResourceType.AchievementPoint,
    ];

    /// <summary>What one can have a number of.</summary>
    public static ResourceType[] Amounts { get; } = [.. Enum.GetValues<ResourceType>().Except(_things)];

    /// <summary>One player in five has just installed the game.</summary>
    public static void Give(Device device, Random chance)
    {
        if (chance.Next(5) == 0) return;
        device.Prepare(chance.Next(), () =>
        {
            device.Get<BlueprintLoader>().EnsureRead();
            var player = device.Player;
            int level = _levels[chance.Next(_levels.Length)];
            while (player.GetMaxReachedLevel() < level) player.CompleteLevel(player.GetMaxReachedLevel(), LevelDifficulty.Easy, 111);
            player.SetCompleteStep((int)TutorialIndex.IntroGuide);
            // Lessons lead by the hand: whoever has them still before him sees little else.
            if (chance.Next(4) > 0)
                foreach (var lesson in Enum.GetValues<TutorialIndex>()) player.SetCompleteStep((int)lesson);
            if (chance.Next(5) > 0) ChoosePast(chance).Give(device, chance);
        });
    }

    static APast ChoosePast(Random chance)
    {
        int left = chance.Next(_pasts.Sum(static each => each.Share));
        return Array.Find(_pasts, each => (left -= each.Share) < 0)!;
    }
}
