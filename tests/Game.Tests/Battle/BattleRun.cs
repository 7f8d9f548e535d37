using Drellix.Game.Tests.Definitions;
using Drellix.Game.Tests.PlayerData;

namespace Drellix.Game.Tests.Battle;

/// <summary>A small real battle: its own scene with the squad of the garage, which has just touched down. The test adds units and drives.</summary>
sealed class BattleRun : IDisposable
{
    static readonly Lazy<ContentIndex> _content = new(() => ContentIndex.Read(ContentFolder.Find()));

    readonly PlayerRun _game = new();

    /// <param name="before">Changes what the player owns.</param>
    /// <param name="content">In place of the game's own, see <see cref="ContentWith"/>.</param>
    /// <param name="isLearning">The player has not done the tutorials of the levels.</param>
    public BattleRun(Action<UserRecordManager>? before = null, string scene = "BattleField", ContentIndex? content = null, bool isLearning = false)
    {
        if (!isLearning) LevelTutorials.Skip(_game.Player);
        before?.Invoke(_game.Player);
        World.UseContent(content ?? _content.Value, new ClassRegistry(typeof(World).Assembly, typeof(DrellixGame).Assembly, typeof(BattleRun).Assembly));
        var load = World.Scenes.Load(scene);
        // Scenes load on workers, in real time.
        bool isLoaded = SpinWait.SpinUntil(() => StepUntilLoaded(load), TimeSpan.FromSeconds(120));
        Assert.True(isLoaded && load.Error is null, load.Error?.Message ?? "The scene did not load.");
        RunUntil(() => Level.State == LevelState.Started);
    }

    public World World => _game.World;

    public SignalBus Signals => World.Scenes.Active.Container.Signals;

    public LevelManager Level => LevelManager.Instance;

    public DrellixPlayer Squad => World.Scenes.FindFirst<DrellixPlayer>()!;

    public UserRecordManager Player => _game.Player;

    /// <summary>The game's content with templates that a test adds.</summary>
    public static ContentIndex ContentWith(string templates)
    {
        string folder = Path.GetDirectoryName(Tables.FindFolder())!;
        var files = Directory.EnumerateFiles(folder, "*.xml", SearchOption.AllDirectories).Select(static file => (file, File.ReadAllText(file)));
        return ContentIndex.Of([.. files, ("test.xml", $"<Content>{templates}</Content>")]);
    }

    /// <summary>Makes a unit from its template, and announces it as the level's spawners do.</summary>
    public BaseEnemy Put(string template, float x, float y)
    {
        var unit = World.Content.Make(template, Level.Transform)!;
        unit.Transform.Position = new Vector3(x, y, 0);
        var enemy = unit.Get<BaseEnemy>()!;
        Signals.Fire(new EnemySpawnSignal { enemy = enemy });
        return enemy;
    }

    public void Drive(Key key, float seconds)
    {
        World.Input.PressKey(key);
        Run(seconds);
        World.Input.ReleaseKey(key);
    }

    /// <summary>The squad shoots at nobody from now on.</summary>
    public void HoldFire() => Squad.Get<PlayerShooter>()!.Enabled = false;

    /// <summary>Nothing hurts the squad from now on.</summary>
    public void Protect() => World.Scenes.FindFirst<FullDefensePower>(withInactive: true)!.Hold();

    public void Run(float seconds) => World.Loop.Frames((int)MathF.Round(seconds * 60));

    /// <summary>From the landing of a boss's field until he fights.</summary>
    public void DriveIntoFight()
    {
        Drive(Key.W, 1.2f);
        RunUntil(() => Level.State == LevelState.StartedBossFight, 12);
    }

    /// <summary>Brings the first vehicle back, as the offer does.</summary>
    public void Revive()
    {
        World.Project.Resolve<IScreenManager>().CloseScreen<UIPopupRevivePresenter>();
        Signals.Fire(new PlayerReviveSignal { Slot = 0 });
    }

    /// <param name="seconds">The longest time that it may take.</param>
    public void RunUntil(Func<bool> condition, float seconds = 20)
    {
        for (int i = 0; !condition(); i++)
        {
            Assert.True(i < seconds * 60, "It did not happen.");
            World.Loop.Frames(1);
        }
    }

    public void Dispose() => _game.Dispose();

    bool StepUntilLoaded(SceneLoad load)
    {
        World.Loop.Frames(1);
        return load.IsDone;
    }
}
