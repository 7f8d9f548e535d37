/*
 * Opens the rank-up window with vehicle 0 at level 20 and checks that it cannot be left before its
 * celebration is over.
 */
namespace Drellix.Game.Tests.UI.Garage;

public sealed class RankUpTests : HomeRun
{
    IScreenManager Screens => Game.Get<IScreenManager>();

    [Fact]
    public void A_new_star_is_celebrated_to_the_end_before_the_window_closes()
    {
        OpenHome();
        Player.GetVehicleItemByID(0)!.Level = 20;
        var seen = new List<int>();
        Signals.Subscribe<ClickSkillSignal>(signal => seen.Add(signal.id));
        var window = Game.WaitFor(Screens.OpenScreen<RankupReviewPresenter, RankupReviewModel>(new RankupReviewModel { PrePower = 10, CurrentPower = 25 }))!;
        Game.World.Loop.Frames(150);
        // Escape is refused after 150 frames and allowed after 180, so the end of the celebration
        // must fall between the two.
        Assert.False(window.EscapeAction());
        Game.World.Loop.Frames(30);
        Assert.True(window.EscapeAction());
        Assert.Equal(3, window.View.Object.GetBelow<Stars>()!.Lit);
        Assert.Equal("25", window.View.Transform.FindDeep("powerTMP")!.Object.Get<Label>()!.Text);
        Assert.Equal("+4% Damage, +4% Health", window.View.PartyBuffTMP.Text);
        window.CloseView();
        // A second close must not fire the signal again.
        window.CloseView();
        Assert.Equal([0], seen);
    }
}
