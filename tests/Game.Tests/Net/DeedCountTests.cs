/*
 * Plays stories of two devices and one server to check how DeedCount decides at a login which copy
 * of the player goes on. Each story moves the devices by Do, DoOnline, DoAndForget or StartAgain;
 * then the first device meets the server, and the result is "stays", "gives way" or "is asked".
 * The server is only a number here, the sequence of the last deed it knows, and deeds are lost on
 * the way by not raising it.
 */
namespace Drellix.Game.Tests.Net;

/// <summary>Two devices of one player meet the server's copy of him by turns.</summary>
public sealed class DeedCountTests : IDisposable
{
    readonly World _world = new();
    readonly Device _first = new(), _second = new();
    long _server;

    /// <summary>
    /// Each entry has the name of the story, its steps and what becomes of the copy on the first
    /// device.
    /// </summary>
    public static TheoryData<string, Action<DeedCountTests>, string> Stories => new()
    {
        { "nobody did anything", static _ => { }, "stays" },
        { "he played here, without a line", static all => all._first.Do(3), "stays" },
        { "he played elsewhere", static all => all._second.DoOnline(all, 3), "gives way" },
        { "he played elsewhere, without a line", static all =>
        {
            all._second.Do(3);
            all._second.Meet(all);
        }, "gives way" },
        { "he played on both", static all =>
        {
            all._first.Do(5);
            all._second.Do(2);
            all._second.Meet(all);
        }, "is asked" },
        { "his last changes here got lost with the line, and he did less elsewhere", static all =>
        {
            all._first.DoOnline(all, 1);
            all._second.Meet(all);
            all._first.Do(4, isTold: true);
            all._second.DoOnline(all, 1);
        }, "gives way" },
        { "his first change here got lost on the way, and he did as much elsewhere", static all =>
        {
            all._first.Do(1, isTold: true);
            all._second.DoOnline(all, 1);
        }, "gives way" },
        { "the game here has heard of the loss, and the clock there ran behind", static all =>
        {
            // The deed is told, but _server is not raised: this is how a change gets lost on its
            // way.
            all._first.Do(1, isTold: true);
            TimeUpdater.Now = TimeUpdater.Now.AddDays(-1);
            all._second.DoOnline(all, 1);
            all._first.HearOfLoss();
        }, "is asked" },
        { "his last changes here arrived, and the game did not hear of it", static all =>
        {
            all._first.DoOnline(all, 2);
            all._first.Do(2);
        }, "stays" },
        { "the program was killed before it had saved", static all => all._first.DoAndForget(all, 3), "gives way" },
        { "it was killed, and he played on without a line", static all =>
        {
            all._first.DoAndForget(all, 3);
            all._first.Do(9);
        }, "is asked" },
        { "it was killed, and he played on without a line in two runs", static all =>
        {
            all._first.DoAndForget(all, 3);
            all._first.Do(9);
            all._first.StartAgain();
        }, "is asked" },
        { "he ended the game when the server knew only his last change", static all =>
        {
            all._first.DoOnline(all, 1);
            all._first.Do(2);
            all._first.Do(1, isTold: true);
            // Of the three deeds since the line was there the server counts one, as only the last
            // of them reached it.
            all._server++;
            all._first.StartAgain();
        }, "stays" },
    };

    public void Dispose() => _world.Dispose();

    [Theory, MemberData(nameof(Stories))]
    public void Whoever_has_played_last_goes_on(string what, Action<DeedCountTests> story, string end)
    {
        // After these three meetings both devices have logged in once, and the first has the
        // server's latest number, so a story starts from agreement.
        _first.Meet(this);
        _second.Meet(this);
        _first.Meet(this);
        story(this);
        Assert.Equal((what, end), (what, _first.Meet(this)));
    }

    /// <summary>Else the disk would not hear of the leap, and the next start would find that he has gone on here.</summary>
    [Fact]
    public void More_deeds_in_the_frame_of_the_first_hide_no_leap()
    {
        // Sequence and Agreed are equal, so the count starts level with the server. Nothing is
        // agreed between the two calls, which puts them into one frame.
        var count = new DeedCount(new UserRecord { Other = new() { Sequence = 5, Agreed = 5 } });
        count.Add(isTold: true);
        count.Add(isTold: true);
        Assert.True(count.IsAhead);
    }

    sealed class Device
    {
        /// <summary>
        /// Stands for the disk: it outlives _count, which is made anew from it at each start.
        /// </summary>
        readonly UserRecord _record = new() { Other = new() { Sequence = 1 } };
        DeedCount _count;

        public Device() => _count = new(_record);

        OtherData Counts => _record.Other;

        public void Do(int deeds, bool isTold = false)
        {
            for (int i = 0; i < deeds; i++) _count.Add(isTold);
            // The whole copy follows.
            if (isTold) _count.Agree();
        }

        /// <summary>The server hears of each.</summary>
        public void DoOnline(DeedCountTests all, int deeds)
        {
            // He logs in first, so the deeds build on what the server has; afterwards the server
            // takes over the number, as nothing is lost.
            Meet(all);
            Do(deeds, isTold: true);
            all._server = Counts.Sequence;
        }

        public void HearOfLoss() => _count.Miss();

        /// <summary>Of what he did the disk knows only the first.</summary>
        public void DoAndForget(DeedCountTests all, int deeds)
        {
            DoOnline(all, 1);
            // Keeps the numbers as they were after the first deed. They are put back once the
            // server has heard of the rest, so the record falls behind the server as after a kill.
            var (sequence, agreed) = (Counts.Sequence, Counts.Agreed);
            Do(deeds, isTold: true);
            all._server = Counts.Sequence;
            (Counts.Sequence, Counts.Agreed) = (sequence, agreed);
            StartAgain();
        }

        public void StartAgain()
        {
            Counts.BeginRun();
            _count = new(_record);
        }

        /// <summary>What becomes of the copy here at a login.</summary>
        public string Meet(DeedCountTests all)
        {
            // Each login is a second later than the one before, except where a story turns the
            // clock back.
            TimeUpdater.Now = TimeUpdater.Now.AddSeconds(1);
            _count.Part();
            long common = _count.FindCommon(all._server);
            // Both sides have gone on since the last number they share, so neither copy may be
            // dropped unasked. It returns before anything is settled: the numbers of server and
            // record stay as they are.
            if (all._server > common && Counts.Sequence > common) return "is asked";
            bool stays = all._server <= common;
            // The server alone has gone on, so the copy here takes its number and counts as agreed
            // with it.
            if (!stays) Counts.Sequence = Counts.Agreed = all._server;
            _count.Meet();
            // Whichever copy won, both sides end with the same number, the one that the record has
            // after Meet.
            all._server = Counts.Sequence;
            _count.Agree();
            return stays ? "stays" : "gives way";
        }
    }
}
