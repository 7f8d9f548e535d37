/*
 * Checks how a till and a buy button treat taps that come too fast, too early or too late. The
 * constructor puts a one-cash purchase behind a button that the simulated pointer can hit, so the
 * cash that is gone equals the number of purchases. Frames are stepped by hand through the game
 * loop, which makes each pause exact.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.UI.Shared;

/// <summary>What a hasty finger buys. All times are in frames, of which a second has 60.</summary>
public sealed class TillTests : IDisposable
{
    const int Owned = 1000;

    readonly PlayerRun _run = new();
    readonly Till _till;
    readonly Button _buyBtn;

    public TillTests()
    {
        _till = _run.MakeTill();
        _run.Data.Resource.Cash = Owned;
        _buyBtn = UIRect.Make("Canvas").Add<Button>("Buy", size: new Vector2(200));
        _buyBtn.OnClick.Add(() => _till.Buy([new ResourceRecord(ResourceType.Cash, 0, 1)], "test"));
        _run.World.Loop.Frames(1);
    }

    int Bought => Owned - _run.Player.GetCash();

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// A tap lasts 4 frames and its pause adds one more, so presses are 10 frames apart in the
    /// first case and 15 in the second.
    /// </summary>
    [Theory]
    [InlineData(2, 5, 1)]
    [InlineData(10, 10, 10)]
    public void A_double_tap_buys_once_and_quick_taps_at_a_price_that_one_sees_buy_each_time(int taps, int pause, int bought)
    {
        for (int i = 0; i < taps; i++) Tap(pause);
        Assert.Equal(bought, Bought);
    }

    [Fact]
    public void Taps_that_came_before_the_picture_buy_nothing()
    {
        Tap(0);
        // This press lands one frame after the release that bought something, before the long
        // frame below can show the result.
        Press();
        // The machine was busy: the result appears only now.
        _run.World.Loop.Advance(0.5f);
        Release();
        _run.World.Loop.Frames(1);
        Assert.Equal(1, Bought);
    }

    [Fact]
    public void Nothing_is_sold_that_came_to_lie_under_a_hurrying_finger()
    {
        var nextBtn = UIRect.Make("Over").Add<Button>("Next", size: new Vector2(200));
        nextBtn.OnClick.Add(nextBtn.Object.Hide);
        _run.World.Loop.Frames(1);
        // The first tap hides the upper button and the other nine hit the one below. Pauses of 10
        // frames, enough in the theory above, are refused here until the finger has rested.
        for (int i = 0; i < 10; i++) Tap(10);
        Assert.Equal(0, Bought);
        _run.World.Loop.Frames(20);
        Tap(1);
        Assert.Equal(1, Bought);
    }

    [Fact]
    public void A_finger_that_went_down_the_day_before_pays_no_price_of_today()
    {
        Press();
        _run.World.Project.Signals.Fire<DayChangedSignal>();
        _run.World.Loop.Frames(20);
        Release();
        _run.World.Loop.Frames(1);
        Assert.Equal(0, Bought);
        Tap(1);
        Assert.Equal(1, Bought);
    }

    [Fact]
    public void The_way_into_a_battle_is_paid_once()
    {
        Tap(30);
        SceneDirector.SetCurrentScene(SceneNames.InnerLoading);
        Tap(30);
        Assert.Equal(1, Bought);
    }

    void Tap(int pause)
    {
        Press();
        _run.World.Loop.Frames(4);
        Release();
        _run.World.Loop.Frames(1 + pause);
    }

    void Press() => _run.World.Input.PressPointer(UITree.ToScreen(default));

    void Release() => _run.World.Input.ReleasePointer(UITree.ToScreen(default));
}
