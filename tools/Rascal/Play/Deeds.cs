using System.Text.Json.Nodes;
using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Play;

/// <summary>
/// What the player has done on all his devices, as far as it has left a number of its own in his record: gifts of the server, and things that
/// only these careers give.
/// </summary>
sealed class Deeds
{
    /// <summary>Above those in the tables.</summary>
    const int FirstMark = 100;

    /// <summary>What is known of the copy on one device.</summary>
    sealed class Copy
    {
        public HashSet<int> Marks = [];

        /// <summary>The game there does not take it for what the server knows, or has not heard yet whether it is.</summary>
        public bool IsAhead;

        /// <summary>Since it was the same as the server's the player may have done something here, or elsewhere.</summary>
        public bool IsTouched, HasNews;
    }

    readonly Dictionary<Device, Copy> _copies = [];
    readonly HashSet<int> _seen = [];
    readonly SortedSet<int> _due = [];
    int _account, _losses;
    UserData? _data;

    /// <summary>How often the player has chosen one of two copies, and so given up what only the other one knew.</summary>
    public int Choices { get; private set; }

    /// <summary>The server has lost something, and not yet got it back from here.</summary>
    public bool IsServerBehind { get; private set; }

    /// <summary>A run begins with the files that the one before has left.</summary>
    public void Find(Career career)
    {
        var device = career.Device;
        var copy = Of(device);
        if (device.Loss == Loss.Nothing) return;
        // An older copy may know of what the server has got from a later one.
        if (device.Loss == Loss.Anything) copy.IsTouched = copy.HasNews = true;
        // A program that was killed may have told the server more than the disk. What he does before he hears of that divides them.
        if (!copy.HasNews) (copy.IsTouched, copy.HasNews) = (false, true);
        var found = JsonNode.Parse(PlayerState.Read(device.Get<ILocalDataServices>()).Player);
        HashSet<int> marks = [.. MarksOf(found)], known = [.. MarksOf(Accord.CopyOf(career)?.Record)];
        copy.Marks = marks;
        _due.RemoveWhere(mark => !known.Contains(mark) && !_copies.Values.Any(each => each.Marks.Contains(mark)));
    }

    /// <summary>The player does something there.</summary>
    public void Touch(Device device)
    {
        Of(device).IsTouched = true;
        foreach (var (other, copy) in _copies) copy.HasNews |= other != device;
    }

    /// <summary>The player has done something that only the server's copy knows.</summary>
    public void AddElsewhere(int mark)
    {
        _seen.Add(mark);
        _due.Add(mark);
        foreach (var copy in _copies.Values) copy.HasNews = true;
    }

    /// <summary>Looks at the copy of the device in the player's hands. What he has done there for the first time is due from now on.</summary>
    public void Note(Career career)
    {
        var (device, record) = (career.Device, career.Device.Get<UserRecord>());
        int account = device.Player.GetUserCode();
        // He has begun anew, maybe since the server has lost him.
        if (account != _account || (_losses != career.Realm.Losses && record.Data != _data)) _due.Clear();
        (_account, _data) = (account, record.Data);
        var copy = Of(device);
        copy.Marks = [.. record.Data.Resource.MetalAlloy.Where(static each => each.Value > 0 && each.Key >= FirstMark).Select(static each => each.Key)];
        foreach (int mark in copy.Marks)
            if (_seen.Add(mark)) _due.Add(mark);
        LookAt(device);
    }

    /// <summary>What the game on the device in hand thinks of its copy. It may hear more while the player is on the other one.</summary>
    public void LookAt(Device device)
    {
        var counts = device.Get<UserRecord>().Other;
        Of(device).IsAhead = counts.Sequence > counts.Agreed;
    }

    /// <summary>The copy on this device is the server's.</summary>
    public void Agree(Career career)
    {
        (_losses, IsServerBehind) = (career.Realm.Losses, false);
        (Of(career.Device).IsTouched, Of(career.Device).HasNews) = (false, false);
    }

    /// <summary>What no copy has any more that the player could still go on with.</summary>
    public int? FindLost(Device device)
    {
        foreach (int mark in _due)
            if (!_copies.Any(each => each.Value.Marks.Contains(mark) && (each.Key == device || each.Value.IsAhead))) return mark;
        return null;
    }

    /// <summary>The player has done something both here and elsewhere since the copy here was the server's.</summary>
    public bool AreDivided(Device device) => Of(device) is { IsTouched: true, HasNews: true };

    /// <summary>The server loses what only it has known.</summary>
    public void TrustDevices()
    {
        IsServerBehind = true;
        _due.RemoveWhere(mark => !_copies.Values.Any(each => each.Marks.Contains(mark)));
    }

    /// <summary>He has chosen one of two copies: what only the other one has is given up.</summary>
    public void Choose(Career career, bool isServer)
    {
        Choices++;
        Note(career);
        HashSet<int> here = Of(career.Device).Marks, there = [.. MarksOf(Accord.CopyOf(career)?.Record)];
        foreach (int mark in isServer ? here.Except(there) : there.Except(here))
        {
            _seen.Add(mark);
            _due.Remove(mark);
        }
    }

    /// <summary>He does not use it any more.</summary>
    public void Forget(Device device) => _copies.Remove(device);

    Copy Of(Device device)
    {
        if (!_copies.TryGetValue(device, out var copy)) _copies.Add(device, copy = new Copy());
        return copy;
    }

    static IEnumerable<int> MarksOf(JsonNode? record) =>
        (record?["d"]?["r1"]?["m"] as JsonObject ?? []).Where(static each => (int)each.Value! > 0).Select(static each => int.Parse(each.Key))
            .Where(static mark => mark >= FirstMark);
}
