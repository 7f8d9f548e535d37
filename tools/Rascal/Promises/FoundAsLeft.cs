using System.Text.RegularExpressions;
using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Promises;

/// <summary>What the player finds after a start is a state in which he was, whole, and none that is older than the game promises.</summary>
sealed partial class FoundAsLeft : APromise
{
    /// <summary>Seconds outside battles that a killed program may cost.</summary>
    const double MostLost = 4;

    /// <summary>States that are remembered.</summary>
    const int Longest = 300;

    /// <summary>Differences in a report.</summary>
    const int Shown = 8;

    /// <summary>Lessons, times, the progress of tasks and the count of changes.</summary>
    [GeneratedRegex(@"^(\.d\.t1\.|\.d\.t2\.|\.d\.t3\.\S*\.c |\.o\.s )")]
    private static partial Regex Progress { get; }

    /// <summary>An amount with its value before and after.</summary>
    [GeneratedRegex(@"^\.d\.r1\.\S+ (\d+) > (\d+)$")]
    private static partial Regex Amount { get; }

    readonly List<(PlayerState State, double Until)> _past = [];
    long _count;
    double _now;
    string? _wrong;

    public override void Begin(Career career)
    {
        var device = career.Device;
        var store = device.Get<ILocalDataServices>();
        var found = PlayerState.Read(store);
        // Of several gifts of the server some may have come, and the others be open claims that it still answers.
        bool isWaiting = store.LoadWithoutAddToCached<OpenTrades>() is not { Mails.Count: 0, Gifts.Count: 0, Products.Count: 0 };
        // Whose files are all gone begins anew.
        if (!isWaiting && IsReadable(device) && (device.Loss != Loss.Anything || found.Count > 1)) Judge(found, device.Loss);
        bool isRead = false;
        device.World.Scenes.Opened += _ =>
        {
            if (!isRead && IsReadable(device)) Note(device);
            isRead = true;
        };
        // Saved as soon as a scene is there, before that begins to do anything.
        device.World.Project.Signals.Subscribe<FinishLoadingNewSceneSignal>(() =>
        {
            if (isRead && IsReadable(device)) Note(device);
        });
        device.World.Loop.During(FramePhase.End, () =>
        {
            if (isRead && device.IsOn) Look(device);
        });
        // What nobody counts may have changed since.
        device.World.LifeToken.Register(() =>
        {
            if (isRead && IsReadable(device)) Note(device);
        });
    }

    public override string? Ask(Career career) => _wrong;

    /// <summary>Otherwise the old state stays where it is, until the player begins anew.</summary>
    static bool IsReadable(Device device) => device.Get<ILocalDataServices>().Fault == SavedStateFault.None;

    /// <summary>After each frame.</summary>
    void Look(Device device)
    {
        if (!IsReadable(device)) return;
        // In battles, and while the disk takes nothing, the game saves nothing.
        if (!SceneDirector.IsGamingScene(SceneDirector.CurrentSceneName) && !device.IsDiskFull) _now += device.World.Time.RealDelta;
        if (device.Get<UserRecord>().Other.Sequence != _count) Note(device);
    }

    void Judge(PlayerState found, Loss loss)
    {
        if (_past.Count == 0) return;
        int same = _past.FindLastIndex(each => each.State.Compare(found).Count == 0);
        // A save may lie in the middle of a frame, but not between a price and what it pays for.
        if (same < 0) same = _past.FindLastIndex(each => each.State.Count <= found.Count);
        // A copy from before all that is remembered, perhaps from the device with whose files this one began.
        if (same < 0 && loss == Loss.Anything) return;
        if (same < 0 || IsOnlyPoorer(_past[same].State.Compare(found)))
        {
            _wrong ??= $"the player was never in this state: {string.Join("; ", _past[Math.Max(0, same)].State.Compare(found).Take(Shown))}";
            return;
        }
        // Whatever has come by itself since then comes again.
        if (loss != Loss.Nothing) same = Math.Max(same, _past.FindLastIndex(each => each.State.Count == found.Count));
        double lost = same == _past.Count - 1 ? 0 : _now - _past[same].Until;
        if (loss != Loss.Anything && lost > (loss == Loss.Nothing ? 0 : MostLost))
            _wrong ??= $"the player has lost {lost:0.0} seconds: {string.Join("; ", found.Compare(_past[^1].State).Take(Shown))}";
    }

    static bool IsOnlyPoorer(List<string> changes)
    {
        var things = changes.Where(static change => !Progress.IsMatch(change)).Select(static change => Amount.Match(change)).ToArray();
        return things.Length > 0
            && Array.TrueForAll(things, static thing => thing.Success && long.Parse(thing.Groups[2].Value) < long.Parse(thing.Groups[1].Value));
    }

    void Note(Device device)
    {
        _count = device.Get<UserRecord>().Other.Sequence;
        if (_past.Count > 0) _past[^1] = _past[^1] with { Until = _now };
        _past.Add((PlayerState.Of(device), double.MaxValue));
        if (_past.Count > Longest) _past.RemoveAt(0);
    }
}
