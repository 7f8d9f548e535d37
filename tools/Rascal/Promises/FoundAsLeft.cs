using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Promises;

/// <summary>What the player finds after a start is a state in which he was, whole, and none that is older than the game promises.</summary>
sealed class FoundAsLeft : APromise
{
    /// <summary>Seconds outside battles that a killed program may cost.</summary>
    const double MostLost = 31;

    /// <summary>States that are remembered.</summary>
    const int Longest = 300;

    readonly List<(PlayerState State, double Until)> _past = [];
    UserData? _data;
    long _count;
    double _now;
    bool _isUnreadable;
    string? _wrong;

    public override void Begin(Career career)
    {
        var device = career.Device;
        var loss = device.Loss;
        bool isRead = false;
        _isUnreadable = false;
        device.World.Scenes.Opened += _ =>
        {
            if (isRead) return;
            isRead = true;
            Find(device, loss);
        };
        device.World.Loop.During(FramePhase.End, () =>
        {
            if (isRead && device.IsOn) Look(device);
        });
    }

    public override string? Ask(Career career) => _wrong;

    /// <summary>After each frame.</summary>
    void Look(Device device)
    {
        // In battles, and while the disk takes nothing, the game saves nothing.
        if (!device.IsInBattle && !device.IsDiskFull) _now += 1 / 60.0;
        var record = device.Get<UserRecord>();
        if (record.Data != _data) Find(device, Loss.Anything);
        else if (record.Other.Sequence != _count) Note(device);
    }

    /// <summary>The records were read from the disk, or have come from the server.</summary>
    void Find(Device device, Loss loss)
    {
        // Until the player begins anew the state is still there, and the right key may come back.
        _isUnreadable |= device.Get<ILocalDataServices>().Fault != SavedStateFault.None;
        if (device.Get<ILocalDataServices>().Fault != SavedStateFault.None) return;
        if (_isUnreadable) _past.Clear();
        _isUnreadable = false;
        var found = PlayerState.Of(device);
        if (_past.Count > 0 && device.Get<UserRecord>().Other.Sequence > 1) _wrong ??= Judge(found, loss);
        Note(device);
    }

    string? Judge(PlayerState found, Loss loss)
    {
        List<string>? least = null;
        for (int i = _past.Count - 1; i >= 0; i--)
        {
            var differences = _past[i].State.Compare(found);
            if (differences.Count == 0)
            {
                double lost = i == _past.Count - 1 ? 0 : _now - _past[i].Until;
                return loss == Loss.Anything || lost <= (loss == Loss.Nothing ? 0 : MostLost) ? null
                    : $"the player has lost {lost:0.0} seconds: {string.Join("; ", found.Compare(_past[^1].State))}";
            }
            if (least is null || differences.Count < least.Count) least = differences;
        }
        if (_past.Count == Longest && loss == Loss.Anything) return null;
        return $"the player was never in this state: {string.Join("; ", least!)}";
    }

    void Note(Device device)
    {
        var record = device.Get<UserRecord>();
        (_data, _count) = (record.Data, record.Other.Sequence);
        if (_past.Count > 0) _past[^1] = _past[^1] with { Until = _now };
        _past.Add((PlayerState.Of(device), double.MaxValue));
        if (_past.Count > Longest) _past.RemoveAt(0);
    }
}
