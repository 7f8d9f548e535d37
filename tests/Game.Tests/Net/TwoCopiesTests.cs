/*
 * Checks how TwoCopies decides between a device's record and the server's when the two have moved
 * apart. Two Device objects share one number, _server, which stands for the count the server
 * holds, and each keeps its own record and TwoCopies. A story lets them play with or without a
 * line, lose replies or be killed; the last Meet of the first device then tells whether its copy
 * stays, gives way or the player is asked. Time comes from the static TimeUpdater.Now, so both
 * devices live under the same clock.
 */
namespace Drellix.Game.Tests.Net;

/// <summary>Two devices of one player meet the server's copy of him by turns.</summary>
public sealed class TwoCopiesTests : IDisposable
{
    readonly World _world = new();
    readonly Device _first, _second;
    /// <summary>
    /// Shared by both devices: whoever uploads last sets it, and the other finds it at its next
    /// Meet.
    /// </summary>
    long _server = 1;

    /// <summary>
    /// The devices need this instance for the shared count, so they are made here and not in field
    /// initialisers, which cannot use this.
    /// </summary>
    public TwoCopiesTests() => (_first, _second) = (new Device(this), new Device(this));

    /// <summary>
    /// The data is static and made without a test instance, so each story gets its devices as
    /// arguments: first the one that is judged, then the other. Comparing the counts alone would
    /// not do: with five things done here and two sent from there, the player is asked although
    /// more was done here.
    /// </summary>
    public static TheoryData<string, Action<Device, Device>, string> Stories => new()
    {
        { "nobody did anything", static (_, _) => { }, "stays" },
        { "he played here, without a line", static (here, _) => here.Do(3), "stays" },
        { "he played elsewhere", static (_, there) => there.DoOnline(3), "gives way" },
        { "he played elsewhere, without a line", static (_, there) =>
        {
            there.Do(3);
            there.Meet();
        }, "gives way" },
        { "he played on both", static (here, there) =>
        {
            here.Do(5);
            there.Do(2);
            there.Meet();
        }, "is asked" },
        { "he played on both, on copies from a clock that ran ahead", static (here, there) =>
        {
            TimeUpdater.Now = TimeUpdater.Now.AddDays(3);
            there.DoOnline(1);
            here.Meet();
            TimeUpdater.Now = TimeUpdater.Now.AddDays(-3);
            here.Do(1);
            there.Do(1);
            there.Meet();
        }, "is asked" },
        { "his last things here got lost with the line, and he did less elsewhere", static (here, there) =>
        {
            here.DoOnline(1);
            here.Do(4, canLeave: true);
            there.DoOnline(1);
        }, "is asked" },
        { "his last things here arrived, and the game did not hear of it", static (here, _) =>
        {
            here.DoOnline(2, isHeard: false);
            here.Do(2);
        }, "stays" },
        { "they arrived, he ended the game before it heard of it, and played on without a line in two runs", static (here, _) =>
        {
            here.DoOnline(2, isHeard: false);
            here.StartAgain();
            here.Do(2);
            here.StartAgain();
            here.Do(2);
        }, "stays" },
        { "the program was killed before it had saved", static (here, _) => here.DoAndForget(3), "gives way" },
        { "it was killed, and he played on without a line", static (here, _) =>
        {
            here.DoAndForget(3);
            here.Do(9);
        }, "is asked" },
        { "it was killed, and he played on without a line in two runs", static (here, _) =>
        {
            here.DoAndForget(3);
            here.Do(9);
            here.StartAgain();
            here.Do(1);
        }, "is asked" },
        { "he ended the game when the server knew a part", static (here, _) =>
        {
            here.DoOnline(2);
            here.Do(2);
            here.StartAgain();
        }, "stays" },
        { "the server counted more than he did", static (here, _) =>
        {
            here.DoOnline(2);
            here.MiscountThere();
        }, "stays" },
    };

    public void Dispose() => _world.Dispose();

    [Theory, MemberData(nameof(Stories))]
    public void Whoever_has_played_last_goes_on(string what, Action<Device, Device> story, string end)
    {
        // After these three meetings both devices have dealt with the server, and the first has
        // also seen what the second left there. Each story departs from this state.
        _first.Meet();
        _second.Meet();
        _first.Meet();
        story(_first, _second);
        Assert.Equal((what, end), (what, _first.Meet()));
    }

    /// <summary>What he did on one of them would be lost without a word.</summary>
    [Fact]
    public void Two_devices_hardly_ever_begin_at_the_same_number()
    {
        int unasked = 0;
        for (int i = 0; i < 100_000; i++)
        {
            var (here, there) = (new Device(this), new Device(this));
            // The server begins anew for each pair, otherwise the count left by the pair before
            // would decide the comparison.
            _server = 1;
            here.Do(1);
            there.DoOnline(1);
            if (here.Meet() != "is asked") unasked++;
        }
        // Both devices did one thing, so the player should be asked. Two equal numbers hide that,
        // and up to 20 such cases in 100,000 pairs, one in 5,000, are accepted.
        Assert.InRange(unasked, 0, 20);
    }

    /// <summary>Only with it the server hears of the first number.</summary>
    [Fact]
    public void The_whole_copy_is_due_until_it_has_left_whatever_follows()
    {
        // Sequence and Agreed are equal, so by these counts nothing is outstanding. The first note
        // makes the whole copy due, and the second must not take that back.
        var copies = new TwoCopies(new UserRecord { Other = new() { Sequence = 5, Agreed = 5 } });
        copies.Note(canLeave: true);
        copies.Note(canLeave: true);
        Assert.True(copies.IsWholeDue);
    }

    public sealed class Device
    {
        readonly TwoCopiesTests _all;
        readonly UserRecord _record = new();
        TwoCopies _copies;

        public Device(TwoCopiesTests all)
        {
            _all = all;
            _record.InitOtherData();
            _copies = new TwoCopies(_record);
        }

        OtherData Counts => _record.Other;

        public void Do(int things, bool canLeave = false)
        {
            // One second passes before the notes, so they are later than whatever came before,
            // while all things of one call share the same time.
            TimeUpdater.Now = TimeUpdater.Now.AddSeconds(1);
            for (int i = 0; i < things; i++) _copies.Note(canLeave);
        }

        /// <summary>The server gets each.</summary>
        public void DoOnline(int things, bool isHeard = true)
        {
            // Being online begins with a login, which settles the counts before new things are
            // added to them.
            Meet();
            Do(things, canLeave: true);
            _all._server = Counts.Sequence;
            // If the reply is lost, the server already has the new count while the record here
            // still holds the older agreement. Stories use this to show that such a device need
            // not ask.
            if (isHeard) _copies.Agree(Counts.Sequence);
        }

        public void MiscountThere() => _all._server++;

        /// <summary>Of what he did the disk knows only the first.</summary>
        public void DoAndForget(int things)
        {
            DoOnline(1);
            // These three counts are what the disk holds. The things that follow reach the server,
            // then the record is set back, so after DoAndForget(3) the server knows three things
            // of which the device has no trace.
            var (sequence, agreed, told) = (Counts.Sequence, Counts.Agreed, Counts.Told);
            Do(things, canLeave: true);
            _all._server = Counts.Sequence;
            (Counts.Sequence, Counts.Agreed, Counts.Told) = (sequence, agreed, told);
            StartAgain();
        }

        /// <summary>
        /// The record is kept and TwoCopies is made anew, so whatever it held in memory alone is
        /// gone, as after a real restart.
        /// </summary>
        public void StartAgain() => _copies = new TwoCopies(_record);

        /// <summary>What becomes of the copy here at a login.</summary>
        public string Meet()
        {
            var newer = _copies.Compare(_all._server);
            // Asking leaves both counts untouched; neither copy may win before the player has
            // chosen.
            if (newer == Newer.Both) return "is asked";
            if (newer == Newer.There)
            {
                // The server's count goes into the record before GiveWay, so that TwoCopies goes
                // on from the copy that won.
                Counts.Sequence = _all._server;
                _copies.GiveWay();
            }
            _copies.Meet();
            // The count is read after _copies.Meet, so the server and the agreement get the number
            // which that call leaves in the record.
            _all._server = Counts.Sequence;
            _copies.Agree(_all._server);
            return newer == Newer.Here ? "stays" : "gives way";
        }
    }
}
