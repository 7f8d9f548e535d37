using Drellix.Game.Tests.App;

namespace Drellix.Game.Tests.UI;

/// <summary>The home scene with its real content. Before it opens, the player's record can be prepared.</summary>
public abstract class HomeRun : IDisposable
{
    /// <param name="withOffers">Offers come by themselves, as they do until the player hides them for the day.</param>
    protected HomeRun(bool withOffers = false)
    {
        Game.LoadTables();
        Game.World.Loop.Frames(10);
        // The rewards of the first days would come before all else.
        Player.SetLastRewardTimestamp(TimeUtils.GetCurrentTimestampInSeconds());
        Game.Get<SpecialIAPHandler>().ToggleSeeingForTheDay(!withOffers);
    }

    private protected GameRun Game { get; } = new();

    protected UserRecordManager Player => Game.Get<UserRecordManager>();

    protected SignalBus Signals => Game.World.Scenes.Active.Container.Signals;

    public void Dispose() => Game.Dispose();

    /// <summary>Home with nothing open over it.</summary>
    protected void OpenHome()
    {
        Player.CheckMonthlyLogin();
        Game.Open(SceneNames.Home);
        Game.World.Loop.Frames(10);
    }
}
