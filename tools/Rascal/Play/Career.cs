using Drellix.Game.App.Time;
using Drellix.Game.Net.Messages;
using Drellix.GameServer;
using Drellix.Rascal.Mischief;
using Drellix.Rascal.Promises;

namespace Drellix.Rascal.Play;

/// <summary>
/// All that one player does, step by step. Each step draws its chances from the seed and its number alone: so a career repeats, and still
/// makes sense when steps are left out.
/// </summary>
sealed class Career : IDisposable
{
    /// <summary>Who likes something does it twice as often as who likes it one less.</summary>
    const int MostLiked = 7;

    readonly int _seed;
    readonly AMischief[] _all = [.. Heirs.Find<AMischief>()];
    readonly Dictionary<Device, APromise[]> _promises = [];
    readonly Dictionary<string, int> _tapped = [];

    /// <summary>Everybody likes other things: what hardly ever meets does in some career.</summary>
    readonly Dictionary<AMischief, int> _likes = [];

    int _starts;

    public Career(int seed)
    {
        _seed = seed;
        var chance = ChanceOf(-1);
        foreach (var each in _all) _likes[each] = chance.Next(MostLiked + 1);
        Realm.Clock = Clock;
        Device = new Device(Clock, chance.Next(2) == 0 ? new RealmLine(Realm, new Weather()) : null);
        Past.Give(Device, chance);
        Start();
    }

    public CareerClock Clock { get; } = new();

    public Realm Realm { get; } = new();

    /// <summary>From this device to the server, if there is one in this career.</summary>
    public RealmLine? Line => Device.Line;

    /// <summary>On which the player plays, or whose turn it is to live through the time in which he has played on the other one.</summary>
    public Device Device { get; private set; }

    /// <summary>The player's second device, once he has one. It may be on, too.</summary>
    public Device? Other { get; private set; }

    public Deeds Deeds { get; } = new();

    /// <summary>How often he has changed the device, or the server has lost something: what only others knew may be gone.</summary>
    public int Changes { get; private set; }

    /// <summary>The server has ended the game here for another device, and nobody said so.</summary>
    public bool IsLeftUntold { get; set; }

    public int Step { get; private set; } = -1;

    /// <summary>Starts the game, and asks all promises to look at it.</summary>
    public void Start()
    {
        // What a promise remembers is that of one device.
        if (!_promises.TryGetValue(Device, out var promises)) _promises.Add(Device, promises = [.. Heirs.Find<APromise>()]);
        Device.Start(HashOf(_seed, ++_starts), () =>
        {
            foreach (var promise in promises) promise.Begin(this);
        });
        foreach (var promise in promises) promise.Listen(Device.World.Project.Signals);
        Sights.Begin(Device.World.Project.Signals);
    }

    /// <summary>
    /// Goes on with the player's other device, as he has left it. At first that has a copy of the state here. The one here stays as it is, on or
    /// off.
    /// </summary>
    public void ChangeDevice()
    {
        Changes++;
        Other ??= Device.MakeCopy();
        Swap();
        if (Device.IsOn) Device.Wake();
        else Start();
    }

    /// <summary>Does something on a third device, of which the server tells the one here.</summary>
    /// <param name="player">As whom the server knows him.</param>
    public void GoOnElsewhere(Player player, int mark)
    {
        Changes++;
        Deeds.AddElsewhere(mark);
        var metals = player.Copy.Record!["d"]!["r1"]!["m"]!.DeepClone();
        metals[$"{mark}"] = 1;
        Realm.GoOnElsewhere(player, "c2.21", new() { ["k"] = (int)NetworkDictionaryResourceEnum.MetalAlloy, ["v"] = metals });
    }

    /// <summary>The server loses something. Of that the second device may know more than the first, so from now on he has only this one.</summary>
    public void TrustDevice()
    {
        Changes++;
        LoseOther();
        Deeds.TrustDevices();
    }

    /// <summary>Of both devices.</summary>
    public void DropLines()
    {
        Line!.Drop();
        if (Other is not { IsOn: true }) return;
        Swap();
        Line!.Drop();
        Swap();
    }

    void LoseOther()
    {
        if (Other is null) return;
        Other.Dispose();
        if (Device.IsOn) Device.TakeInHand();
        _promises.Remove(Other);
        Deeds.Forget(Other);
        Other = null;
    }

    /// <summary>Does something, and asks whether all promises are kept.</summary>
    public (string Done, Broken? Broken) Do(int step)
    {
        Step = step;
        var chance = ChanceOf(step);
        if (!Device.IsOn) Start();
        var mischief = ChooseMischief(chance);
        if (mischief.IsDeed) Deeds.Touch(Device);
        string done = $"{mischief.GetType().Name}: {mischief.Do(this, chance)}";
        // Most people look at what they have done, some don't.
        if (chance.Next(3) == 0) Device.Frames(chance.Next(1, 12));
        else if (Device is { IsOn: true, IsInBattle: true }) Device.Frames(chance.Next(12, 60));
        else Device.Look(chance.NextSingle());
        if (!Device.IsOn) Start();
        LetOtherLive();
        foreach (var promise in _promises[Device])
            if (promise.Ask(this) is { } wrong) return (done, new Broken(promise.GetType().Name, wrong));
        return (done, null);
    }

    /// <summary>The device that he has left alone has the same time.</summary>
    public void LetOtherLive()
    {
        if (Other is not { IsOn: true, IsAwake: true }) return;
        Swap();
        Device.CatchUp();
        if (!Device.IsLoading) Deeds.LookAt(Device);
        Swap();
    }

    /// <summary>Time in which nothing happens here. Whoever watches the clock sees it at once.</summary>
    public void Pass(TimeSpan time)
    {
        Clock.Pass(time);
        Device.Get<TimeUpdater>().ValidateTimerOffline();
    }

    /// <summary>A control within reach: mostly one that was tapped seldom, so that every corner of the game is seen.</summary>
    public Button? Choose(Random chance) => Choose(chance, static _ => true);

    /// <inheritdoc cref="Choose(Random)"/>
    public Button? Choose(Random chance, Predicate<Button> isWanted)
    {
        var buttons = Array.FindAll(Device.Fingers.FindButtons(), isWanted);
        if (buttons.Length == 0) return null;
        int least = buttons.Min(TimesTapped);
        if (chance.Next(3) > 0) buttons = Array.FindAll(buttons, button => TimesTapped(button) <= least + 1);
        var chosen = buttons[chance.Next(buttons.Length)];
        _tapped[Fingers.KindOf(chosen)] = TimesTapped(chosen) + 1;
        return chosen;
    }

    /// <summary>Counts for a whole list.</summary>
    public int TimesTapped(Button button) => _tapped.GetValueOrDefault(Fingers.KindOf(button));

    public void Dispose()
    {
        LoseOther();
        Device.Dispose();
    }

    void Swap()
    {
        (Device, Other) = (Other!, Device);
        if (Device.IsOn) Device.TakeInHand();
    }

    AMischief ChooseMischief(Random chance)
    {
        var possible = Array.FindAll(_all, each => (each.WorksWhileLoading || !Device.IsBusy) && each.IsPossible(this));
        int left = chance.Next(possible.Sum(ShareOf));
        foreach (var each in possible)
        {
            left -= ShareOf(each);
            if (left < 0) return each;
        }
        throw new InvalidOperationException("Somebody takes a share below 0.");
    }

    int ShareOf(AMischief mischief) => mischief.Share << _likes[mischief];

    Random ChanceOf(int step) => new(HashOf(_seed, step));

    /// <summary>The same in each run, unlike that of the system.</summary>
    static int HashOf(int a, int b) => (int)(((uint)a * 2654435761u) ^ ((uint)(b + 1) * 2246822519u)) & int.MaxValue;
}
