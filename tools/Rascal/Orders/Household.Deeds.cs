using Drellix.Game.Net.Flows.Windows;
using Drellix.Game.Net.Sync;

namespace Drellix.Rascal.Orders;

/// <summary>What he has done on which device, and what of that he may miss.</summary>
partial class Household
{
    /// <summary>Of whatever he buys.</summary>
    public const int Price = 10;

    public const string Where = "orders";

    /// <summary>With which the ids of those mails begin that come in an order.</summary>
    const string Mail = "gift";

    /// <summary>At the beginning.</summary>
    readonly int _coins;

    readonly Dictionary<Device, (HashSet<int> Here, HashSet<int> There)> _questions = [];
    int _heard;

    /// <summary>By the number that each has left.</summary>
    public Dictionary<int, Deed> Deeds { get; } = [];

    /// <summary>What the server still has after a crash, and at which count.</summary>
    public (HashSet<int> Marks, long Count) Kept { get; private set; } = ([], 0);

    public List<Broken> Broken { get; } = [];

    /// <summary>Where all that happens is told, if anybody wants to know.</summary>
    public TextWriter? Story { get; init; }

    /// <returns>The number by which it is known again.</returns>
    public int Note(Device device, bool isGift = false)
    {
        Touch(device);
        int mark = Copies.FirstMark + Deeds.Count;
        Deeds.Add(mark, new Deed(device, isGift) { IsExcused = IsStranger(device) });
        return mark;
    }

    public void SendMail(int mark) => Player.Receive($"{Mail}{mark}", Accord.MarkedGift(mark));

    /// <summary>He takes what came with all those mails.</summary>
    public static void Claim(Device device)
    {
        var mails = device.Get<MailGifts>();
        mails.Refresh(_ =>
        {
            foreach (var mail in device.Get<NetworkMessageManager>().CachedNwMailBoxData?.SystemMails?.ToArray() ?? [])
                if (mail.MailID!.StartsWith(Mail, StringComparison.Ordinal)) mails.Claim(mail, static _ => { }, static _ => { });
        });
    }

    /// <summary>He answers what he is asked.</summary>
    public void Choose(Device device, bool isServer)
    {
        Touch(device);
        if (device.Screens.CurrentScreen is SavedStatePresenter saved) saved.View.BtnYes!.Click();
        if (device.Screens.CurrentScreen is not PopUpSelectDataPresenter which) return;
        if (_questions.Remove(device, out var copies))
            foreach (int mark in isServer ? copies.Here.Except(copies.There) : copies.There.Except(copies.Here)) Deeds[mark].IsGivenUp = true;
        (isServer ? which.View.BtnYes : which.View.BtnNo)!.Click();
    }

    /// <summary>Something is gone at once. What no copy has any more after that is no fault of the game.</summary>
    public void Lose(Action happens, Predicate<Deed> mayBeLost)
    {
        var known = FindKnown();
        happens();
        foreach (int mark in known.Except(FindKnown())) Deeds[mark].IsExcused |= mayBeLost(Deeds[mark]);
    }

    /// <summary>How many things he has paid for since the beginning, as the coins on this device say.</summary>
    public int CountPaid(Device device) => (_coins - device.Player.GetCoin()) / Price;

    public void Break(string promise, string text)
    {
        Broken.Add(new Broken(promise, text));
        Story?.WriteLine($"    !! {promise}: {text}");
    }

    public string Describe()
    {
        string heard = string.Join(' ', Realm.Received.Skip(_heard));
        _heard = Realm.Received.Length;
        return $"    {Describe(A)}; {Describe(B)}; server {NamesOf(Copies.MarksOf(Player.Copy.Record))} {Player.Copy.Sequence}, heard {heard}";
    }

    public string NameOf(Device device) => device == A ? "A" : "B";

    public string NamesOf(IEnumerable<int> marks) =>
        $"{{{string.Join(", ", marks.Order().Select(mark => $"{NameOf(Deeds[mark].On)}{mark - Copies.FirstMark + 1}"))}}}";

    string Describe(Device device)
    {
        if (!device.IsOn) return $"{NameOf(device)} off";
        device.TakeInHand();
        var record = device.Get<UserRecord>();
        string state = device.IsSentAway ? ", sent away" : IsAsked(device) ? ", asking" : "";
        return $"{NameOf(device)} {NamesOf(Copies.MarksOf(record))} {record.Other.Sequence}{state}";
    }

    /// <summary>He is to be asked only if he has done something in both copies.</summary>
    void NoteQuestion(Device device)
    {
        var record = device.Get<UserRecord>();
        var (here, there) = _questions[device] = (Copies.MarksOf(record), Copies.MarksOf(Player.Copy.Record));
        string copies = $"{NameOf(device)} asks: here {NamesOf(here)}, there {NamesOf(there)}";
        Story?.WriteLine($"    {copies}");
        // Drones have no mark.
        bool hasDrones = record.Data.Inventory.Drones.Count > 0 || Copies.CountDrones(Player.Copy.Record) > 0;
        if (!hasDrones && !(here.Except(there).Any(IsDue) && there.Except(here).Any(IsDue))) Break("needless question", copies);

        bool IsDue(int mark) => !Deeds[mark].IsGivenUp;
    }

    /// <summary>All that any copy has.</summary>
    HashSet<int> FindKnown() =>
    [
        .. Copies.MarksOf(Player.Copy.Record),
        .. Devices.SelectMany(static device => Copies.MarksOf(device.IsOn ? device.Get<UserRecord>() : Copies.ReadDisk(device).Player)),
    ];
}
