/*
 * Picks a campaign level, makes sure there is energy for it and opens its window, whose fight
 * button is the start for the base class.
 */
using Drellix.Game.Definitions.Levels;
using Drellix.Game.UI.Battle;

namespace Drellix.Rascal.Mischief;

/// <summary>The campaign: the next level, one with a boss, or any that was won.</summary>
sealed class GoToLevel : AWayToBattle
{
    /// <summary>Each fifth level ends with one.</summary>
    const int FromBossToBoss = 5;

    const int Energy = 30;

    public override int Share => 90;

    protected override string Open(Career career, Random chance)
    {
        var player = career.Device.Player;
        if (player.GetEnergy() < Energy) player.AddEnergy(Energy, "rascal");
        int newest = Math.Min(player.GetMaxReachedLevel(), LevelBlueprint.LastLevel);
        // A quarter of the draws take any level up to the newest, a quarter the last boss, half
        // the newest. Levels count from 0: with newest 13, 13 / 5 * 5 - 1 gives 9, the tenth
        // level; below 5 the result of -1 becomes 0.
        int level = chance.Next(4) switch
        {
            0 => chance.Next(newest + 1),
            1 => Math.Max(newest / FromBossToBoss * FromBossToBoss - 1, 0),
            _ => newest,
        };
        career.Device.Screens.OpenScreen<UILevelInfoPresenter, LevelInfoModel>(new LevelInfoModel { level = level });
        return $"level {level}";
    }

    protected override Button? FindStart(Device device) => device.Screens.GetPresenterByType<UILevelInfoPresenter>()?.GetFightButton;
}
