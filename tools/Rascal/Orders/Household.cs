using Drellix.Game.Net;
using Drellix.Game.Net.Flows;
using Drellix.Game.Net.Flows.Windows;
using Drellix.GameServer;

namespace Drellix.Rascal.Orders;

/// <summary>A player with two devices, A and B, and his server. Each order begins when he has started A.</summary>
sealed partial class Household : IDisposable
{
    /// <summary>Frames after which nothing more happens by itself.</summary>
    public const int Calm = 320;

    /// <summary>Seconds from one frame to the next: these devices draw few.</summary>
    const float Picture = 0.05f;

    /// <summary>To which he has linked himself at the beginning.</summary>
    const string Account = "rascal";

    /// <param name="past">Where he had quit; none for a new player.</param>
    public Household(Household? past = null)
    {
        Realm = past?.Realm.MakeOther() ?? new Realm();
        Realm.Clock = Clock;
        Devices = [new LightDevice(Clock, new RealmLine(Realm, new Weather())), new LightDevice(Clock, new RealmLine(Realm, new Weather()))];
        if (past is null) return;
        Clock.Pass(past.Clock.GetUtcNow() - Clock.GetUtcNow() + TimeSpan.FromMinutes(5));
        foreach (var device in Devices) SavedFiles.Copy(past.A.Folder, device.Folder);
        Start(A);
        Frames(Calm);
        _coins = A.Player.GetCoin();
        Keep();
    }

    /// <summary>One who has played for a moment, and whom his server knows.</summary>
    public static Household MakePast()
    {
        var house = new Household();
        house.Start(house.A);
        house.Frames(400);
        house.A.Player.AddCoin(100_000, Where);
        house.Frames(600);
        SignIn(house.A);
        house.Frames(200);
        house.Quit(house.A);
        return house;
    }

    public CareerClock Clock { get; } = new();

    public Realm Realm { get; }

    public Device[] Devices { get; }

    public Device A => Devices[0];

    public Device B => Devices[1];

    public Player Player => Realm.Players[0];

    /// <summary>There is nothing that keeps him from playing.</summary>
    public static bool IsFree(Device device) => device.IsAtHome && !device.IsHeldUp;

    public static bool IsAsked(Device device) => device.IsHeldUp && !device.IsSentAway;

    /// <summary>The game was never started there.</summary>
    public static bool IsUnused(Device device) => device.World is null;

    /// <summary>Where nobody seems to be the game does not log in again.</summary>
    public static void Touch(Device device) => device.World.Input.TurnWheel(default);

    public static void SignIn(Device device) =>
        device.Get<AccountLink>().Link(AuthThirdPartyType.GooglePlayService, Account).Forget(device);

    /// <summary>A new player is there: this one has not signed in, or the server did not answer him.</summary>
    public bool IsStranger(Device device) => device.IsOn && device.Player.GetUserCode() != Player.Code;

    /// <summary>All that may happen next.</summary>
    public IEnumerable<Step> FindNext() =>
        from place in Step.Places
        let device = Take(place)
        from happening in Step.Events
        where happening.IsForAll == (place == Step.Server) && happening.IsPossible(this, device)
        from pause in happening.PausesOn(device)
        select new Step(place, happening, pause);

    public void Do(Step step)
    {
        if (!step.Event.IsSudden) Keep();
        Story?.WriteLine(step);
        step.Event.Do(this, Take(step.Place));
        Frames(step.Pause > 0 ? step.Pause : Calm);
        Story?.WriteLine(Describe());
    }

    /// <summary>Both devices live through the same time, and so does their server.</summary>
    public void Frames(int count)
    {
        for (int i = 0; i < count; i++)
        {
            Clock.Pass(TimeSpan.FromSeconds(Picture));
            foreach (var device in Devices)
            {
                if (!device.IsOn) continue;
                device.TakeInHand();
                device.World.Loop.Advance(Picture);
            }
        }
    }

    public void Start(Device device)
    {
        device.Start(1, static () => { });
        Touch(device);
        device.World.Project.Signals.Subscribe<ScreenShowSignal>(signal =>
        {
            if (signal.ScreenPresenter is PopUpSelectDataPresenter) NoteQuestion(device);
        });
        device.World.Log.Written += line =>
        {
            if (line.Level >= LogLevel.Warning) Story?.WriteLine($"    {NameOf(device)} notes: {line.Text}");
        };
    }

    /// <summary>The other device goes on while the program says goodbye.</summary>
    public void Quit(Device device)
    {
        device.World.Quit();
        while (device.IsOn) Frames(1);
    }

    /// <summary>Of both devices.</summary>
    public void DropLines()
    {
        foreach (var device in Devices)
        {
            if (!device.IsOn) continue;
            device.TakeInHand();
            device.Line!.Drop();
        }
    }

    public void Dispose()
    {
        foreach (var device in Devices) device.Dispose();
        // A world remembers in which context it was made, and that would go on for ever.
        SynchronizationContext.SetSynchronizationContext(null);
    }

    Device Take(char place)
    {
        var device = place == 'B' ? B : A;
        if (device.IsOn) device.TakeInHand();
        return device;
    }

    void Keep()
    {
        Realm.Keep();
        Kept = (Copies.MarksOf(Player.Copy.Record), Player.Copy.Sequence);
    }
}
