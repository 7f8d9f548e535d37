/*
 * Plays a player who leaves the game and checks which notices come up later. Leave pauses the
 * world and begins the notices; ShowDue is then handed a later moment, so no test has to wait for
 * hours or days. The replaced Show collects the titles in _shown.
 */
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.Sdk;

/// <summary>What the desktop says while the game is minimised.</summary>
public sealed class NoticeTests : IDisposable
{
    readonly PlayerRun _run = new(now: new DateTime(2026, 12, 23, 12, 0, 0, DateTimeKind.Utc), before: record => record.Data.Resource.Energy = 90);
    readonly List<string> _shown = [];

    public NoticeTests()
    {
        _run.World.Notices.Show = (title, _) => _shown.Add(title);
        _run.Chance.Add(0);
    }

    public void Dispose() => _run.Dispose();

    /// <summary>
    /// Leaving twice must not double the notice. With energy at 90 nothing is due after 40 minutes;
    /// by 55 it is, and the call at 56 must not repeat it.
    /// </summary>
    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void Who_allows_it_hears_once_that_the_energy_is_full(bool isAllowed, int times)
    {
        _run.World.Project.Resolve<GameSettings>().AllowsNotices = isAllowed;
        Leave();
        Leave();
        _run.World.Notices.ShowDue(DateTime.UtcNow.AddMinutes(40));
        Assert.Empty(_shown);
        _run.World.Notices.ShowDue(DateTime.UtcNow.AddMinutes(55));
        _run.World.Notices.ShowDue(DateTime.UtcNow.AddMinutes(56));
        Assert.Equal(times, _shown.Count(title => title == LocalizationManager.GetTranslation("push_energy_full")));
    }

    [Fact]
    public void What_happened_before_the_player_left_is_no_news()
    {
        // Due one second before Begin gets its moment, so it must be dropped and not shown late.
        _run.World.Notices.Plan("old", DateTime.UtcNow.AddSeconds(-1), "old", "");
        Leave();
        _run.World.Notices.ShowDue(DateTime.UtcNow);
        Assert.Empty(_shown);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(7, 0)]
    public void Who_has_no_account_is_called_back_once_after_three_days(int account, int times)
    {
        _run.World.Project.Resolve<GameSettings>().AllowsNotices = true;
        _run.Record.AuthInfo.Code = account;
        Leave();
        _run.World.Notices.ShowDue(DateTime.UtcNow.AddDays(3));
        Assert.DoesNotContain(LocalizationManager.GetTranslation("push_come_back"), _shown);
        // Both days lie past the three, so a second title on day 8 would make the count 2.
        foreach (int day in (int[])[4, 8]) _run.World.Notices.ShowDue(DateTime.UtcNow.AddDays(day));
        Assert.Equal(times, _shown.Count(title => title == LocalizationManager.GetTranslation("push_come_back")));
    }

    void Leave()
    {
        _run.World.Pause(true);
        _run.World.Notices.Begin(DateTime.UtcNow);
    }
}
