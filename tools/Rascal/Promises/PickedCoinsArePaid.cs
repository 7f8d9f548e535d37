/*
 * Adds up the coin signals by their reason from the opening of a scene on, and compares the sums
 * with the coins picked up as soon as a result is the current screen of a battle.
 */
using Drellix.Game.Battle.Squad;
using Drellix.Game.UI.Battle;

namespace Drellix.Rascal.Promises;

/// <summary>The coins that a result shows are the player's, once; an ad adds twice as many, once.</summary>
sealed class PickedCoinsArePaid : APromise
{
    /// <summary>How the player's record names them.</summary>
    const string OfBattle = "play_reward", OfAd = "ad_bonus";

    int _paid, _added;

    /// <summary>
    /// Each scene begins at zero, or the coins of one battle would count in the next.
    /// </summary>
    public override void Begin(Career career) => career.Device.World.Scenes.Opened += _ => _paid = _added = 0;

    public override void Listen(SignalBus signals) => signals.Subscribe<CoinChangedSignal>(signal =>
    {
        if (signal.Details == OfBattle) _paid += signal.ValueChange;
        if (signal.Details == OfAd) _added += signal.ValueChange;
    });

    public override string? Ask(Career career)
    {
        var device = career.Device;
        if (!device.IsInBattle || device.Screens.CurrentScreen is not (ScreenResultOuttroPresenter or ScreenResultOuttroMissionPresenter)) return null;
        int picked = device.World.Scenes.Active.Container.Resolve<PlayerItemReceiver>().TotalCoin;
        if (_paid != picked) return $"the result shows {picked} coins, {_paid} were paid";
        // Nobody has to watch an ad, so zero passes. With 50 coins picked, 100 added pass, but 50
        // or 200 are reported.
        return _added == 0 || _added == 2 * picked ? null : $"an ad added {_added} coins to {picked}";
    }
}
