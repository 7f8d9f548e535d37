using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A season ends while the player is away. What he had reached and not taken waits for him at home.</summary>
public sealed class SeasonRewards(SignalBus signalBus, UserRecordManager player, PassRewards rewards, GameClientTracker tracker) : IInitializable
{
    public void Initialize() => signalBus.Subscribe<BattlePassSeasonOverSignal>(GiveWhatIsLeft);

    void GiveWhatIsLeft(BattlePassSeasonOverSignal signal)
    {
        if (!player.CanAccessBattlePass(signal.battlePassID)) return;
        var left = rewards.ClaimAll(signal.battlePassID);
        if (left.Length == 0) return;
        var result = new GachaResultModel { title = ScriptLocalization.last_season, resourceRecords = left };
        tracker.AddScreenToOpen(typeof(PackageResultPresenter), result);
    }
}
