using System.Diagnostics;
using Drellix.Desktop.Driving;
using Drellix.Desktop.Icons;
using Drellix.Desktop.Tools;

namespace Drellix.Desktop;

/// <summary>Makes the world that the command line asks for, with its content.</summary>
public static class WorldSetup
{
    /// <summary>Named, not referred to: the host knows no class of the game.</summary>
    const string Game = "Drellix.Game";

    /// <summary>Folder of a player's state, and the log in it.</summary>
    const string SavedAs = "DrellixBlitz", LogFileName = "log.txt";

    /// <summary>Of a run beside another one in the same folder.</summary>
    const string SecondLogFileName = "log-second.txt";

    /// <summary>
    /// Seconds for which a run may still hold the player's folder when its window has gone: first it waits for the game server, then for the
    /// collector of statistics.
    /// </summary>
    const float LongestFarewell = 4;

    public static ClassRegistry FindClasses() => new(typeof(World).Assembly, System.Reflection.Assembly.Load(Game));

    /// <summary>The one class of the game that says how it starts.</summary>
    public static IGame FindGame() =>
        (IGame)Activator.CreateInstance(System.Reflection.Assembly.Load(Game).GetTypes()
            .Single(static type => type.IsClass && type.IsAssignableTo(typeof(IGame))))!;

    /// <summary>Reads the content and opens the first scene. Needs no window.</summary>
    public static void Open(World world, Options options)
    {
        var classes = Task.Run(FindClasses);
        // Who only looks at something needs no saved state.
        KeepLog(world, isAlone: world.Folder.TryHold(options.Show is null ? LongestFarewell : 0));
        world.UseContent(ContentIndex.Read(FindContent(options)), classes.GetAwaiter().GetResult());
        var game = FindGame();
        game.Prepare(world);
        if (options.Language is { } language) world.Texts.Language = language;
        if (options.Show is not null) return;
        string first = options.Scene ?? game.FirstScene;
        var scene = world.Content.HasScene(first) ? world.Scenes.Load(first) : throw new OptionException($"There is no scene \"{first}\".");
        while (!scene.IsDone)
        {
            world.Loop.Advance(0);
            Thread.Sleep(1);
        }
    }

    public static World Make(Options options)
    {
        var world = new World { Folder = options.Data is { } data ? new PlayerFolder(data) : PlayerFolder.OfGame(SavedAs) };
        foreach (var book in BooksOf(world)) book.Written += Show;
        if (options.Seed is { } seed) world.Random = new RandomSource(seed);
        if (options.Script is not null)
        {
            world.Loop.Repeats = true;
            world.Project.BindInstance<TimeProvider>(new ScriptClock(world));
        }
        world.OpenAddress = OpenAddress;
        world.Pictures.CanDraw = OutsidePicture.CanDraw;
        world.Notices.Show = DesktopNotices.Find();
        return world;
    }

    static void KeepLog(World world, bool isAlone)
    {
        var file = new LogFile(world.Folder[isAlone ? LogFileName : SecondLogFileName]);
        foreach (var book in BooksOf(world)) book.Written += file.Write;
    }

    /// <summary>Workers have no world and write into the shared book.</summary>
    static LogBook[] BooksOf(World world) => [world.Log, Log.Shared];

    /// <summary>The folder named on the command line, else the first one upwards from the program.</summary>
    public static string FindContent(Options options)
    {
        if (options.Content is { } named)
            return Directory.Exists(named) ? named : throw new OptionException($"There is no folder \"{named}\".");
        return ContentFolder.TryFind() ?? throw new OptionException("There is no folder \"content\" beside or above the program; --content names one.");
    }

    /// <summary>Pages of the web and of the system's store; nothing that could run a program.</summary>
    static void OpenAddress(Uri address)
    {
        if (address.Scheme is not ("https" or "http" or "market")) throw new ArgumentException($"{address.Scheme} addresses are not opened.");
        Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();
    }

    static void Show(LogLine line)
    {
        if (line.Level != LogLevel.Info) Console.Error.WriteLine(line.Text);
    }
}
