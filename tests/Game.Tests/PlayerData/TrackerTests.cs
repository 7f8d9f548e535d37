/*
 * Tests GameClientTracker alone, without a world: its queue of screens to open and its count of
 * lost battles for each level.
 */
namespace Drellix.Game.Tests.PlayerData;

public sealed class TrackerTests
{
    readonly GameClientTracker _tracker = new();

    [Fact]
    public void Screens_wait_once_each_and_in_order()
    {
        _tracker.AddScreenToOpen(typeof(ChatPresenter), "first");
        _tracker.AddScreenToOpen(typeof(RatingPresenter));
        _tracker.AddScreenToTopOpen(typeof(GachaPanelPresenter));
        // Chat is waiting already, so this is refused: the total stays 3, Gacha stays on top and
        // the model stays "first".
        _tracker.AddScreenToTopOpen(typeof(ChatPresenter), "second");
        Assert.Equal(3, _tracker.GetTotalScreens());
        Assert.True(_tracker.ScreenIsTopQueue(typeof(GachaPanelPresenter)));
        _tracker.RemoveTopQueueScreen();
        Assert.Equal("first", _tracker.GetScreenToOpen().Model);
        Assert.True(_tracker.IsContainScreenWithString("Rating"));
        _tracker.ClearLaterScreens();
        Assert.False(_tracker.IsContainScreenWithString("Rating"));
    }

    [Fact]
    public void A_level_is_too_hard_after_four_failures_in_a_row_or_eight_in_all()
    {
        Fail(12, 4);
        // The answer is given once; asking again without new failures yields false.
        Assert.True(_tracker.IsFailedTooMuchAtLevel(12));
        Assert.False(_tracker.IsFailedTooMuchAtLevel(12));
        for (int i = 0; i < 4; i++)
        {
            // Asked at totals of 0, 2, 4 and 6. The failure on 21 breaks each run at two, so only
            // the total of 8 can count.
            Assert.False(_tracker.IsFailedTooMuchAtLevel(20));
            Fail(20, 2);
            Fail(21, 1);
        }
        Assert.True(_tracker.IsFailedTooMuchAtLevel(20));
        Assert.False(_tracker.IsFailedTooMuchAtLevel(21));
        Fail(150, 9);
        Assert.False(_tracker.IsFailedTooMuchAtLevel(150));
    }

    void Fail(int level, int times)
    {
        for (int i = 0; i < times; i++) _tracker.AddTrackingFailedLevel(level);
    }
}
