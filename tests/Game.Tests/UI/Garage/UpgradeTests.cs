/*
 * Checks the stars, the upgrade button and the step bar on the page that holds them all. The
 * constructor opens that page and runs two frames, and since xUnit makes a new instance for each
 * test, no test sees what another has set. Find picks a part by its object name.
 */
using Drellix.Game.Tests.App;

namespace Drellix.Game.Tests.UI.Garage;

/// <summary>On the page that shows the shared parts.</summary>
public sealed class UpgradeTests : IDisposable
{
    readonly GameRun _game = new();

    public UpgradeTests()
    {
        _game.Open("KitPage");
        _game.World.Loop.Frames(2);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Stars_are_lit_by_rank_or_by_difficulty()
    {
        var view = Find("rankStars").Get<StarView>()!;
        var stars = view.Object.GetAllBelow<Stars>(withInactive: true)[0];
        // LitOnes holds one bit for each star, so 2 of 5 gives 0b00011. A difficulty is read digit
        // by digit: 101 makes three stars with the middle one dark.
        view.ShowStar(2, 5);
        Assert.Equal((5, 0b00011u), (stars.Count, stars.LitOnes));
        view.ShowStarLevel(101);
        Assert.Equal((3, 0b101u), (stars.Count, stars.LitOnes));
    }

    [Theory]
    [InlineData(1000, 999, "<color=#FA5151>999</color>/1000", true)]
    [InlineData(1000, 1000, "<color=#85BC61>1000</color>/1000", false)]
    public void An_upgrade_shows_whether_it_can_be_paid(int needed, int owned, string shown, bool isOff)
    {
        var button = Find("enough").Get<UpgradeButton2>()!;
        button.SetText(needed, owned);
        Assert.Equal((shown, isOff), (button.Transform.FindDeep("textNumber")!.Object.Get<Label>()!.Text, button.Object.GetAllBelow<Button>()[0].IsOff));
        button.SetMax();
        Assert.Equal(["Upgrade", "Max"], button.Object.GetAllBelow<Label>().Select(static label => label.Text));
        Assert.Equal("check", button.Transform.FindDeep("iconImage")!.Object.Get<Image>()!.Icon);
    }

    [Fact]
    public void Steps_run_full_before_a_new_rank_begins()
    {
        var steps = Find("steps").Get<SliderEvolve>()!;
        var bar = steps.Object.GetAllBelow<Bar>()[0];
        steps.SetInfo(2, 3);
        _game.World.Loop.Frames(30);
        steps.SetInfo(1, 3);
        // The way from 2/3 to 1/3 must lead through a full bar. That peak is over when the 30
        // frames end, so the value is sampled after each one.
        float highest = 0;
        for (int i = 0; i < 30; i++)
        {
            _game.World.Loop.Frames(1);
            highest = MathF.Max(highest, bar.Value);
        }
        Assert.Equal((1, 1 / 3f, "1/3"), (highest, bar.Value, steps.Object.GetAllBelow<Label>()[0].Text));
    }

    SceneObject Find(string name) => _game.World.Scenes.Active.Root.Transform.FindDeep(name)!.Object;
}
