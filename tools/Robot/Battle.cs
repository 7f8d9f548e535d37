/*
 * Builds a world without a player at the controls, opens a scene in it and runs it frame by frame
 * to an outcome. Make sets up the project, squad and level, and Open waits until the level has
 * started. Play then steers, advances one frame and lets its observers look, until the battle is
 * over, the squad is lost or the time is up. The world belongs to whoever called Make; Play
 * disposes its own.
 */
using Drellix.Engine.Logging;
using Drellix.Game.Battle.Bosses;
using Drellix.Game.Definitions.Loading;
using Drellix.Game.PlayerData;
using Drellix.Game.PlayerData.Managers;
using Drellix.Game.UI.Battle;

namespace Drellix.Robot;

/// <summary>One battle from its first to its last frame, as fast as the processor allows.</summary>
static class Battle
{
    const float LongestMinutes = 8;
    const int FramesASecond = 60;

    /// <summary>Seconds of the game, with its loading.</summary>
    const int LongestStart = 60;

    /// <summary>
    /// Read at the first battle and shared by the later ones.
    /// </summary>
    static readonly Lazy<ContentIndex> _content = new(() => ContentIndex.Read(ContentFolder.Find()));

    /// <param name="level">Of the campaign, if the scene is one of its levels.</param>
    public static World Make(string scene, SquadVehicle[] squad, int seed, Sortie sortie, int? level)
    {
        // The seed feeds the world's own source of chance.
        var world = new World { Random = new RandomSource(seed) };
        world.Loop.Repeats = true;
        world.UseContent(_content.Value, new ClassRegistry(typeof(World).Assembly, typeof(DrellixGame).Assembly));
        world.Project.Install(new ProjectInstaller());
        world.Project.MakeAtStart();
        world.Project.Start();
        world.Project.Resolve<BlueprintLoader>().EnsureRead();
        // Squad and level are set before the scene opens, so that they are in place when it
        // starts.
        Garage.Fit(world.Project.Resolve<UserRecordManager>(), squad, sortie.Vehicle, sortie.Mod);
        if (level is { } campaign) world.Project.Resolve<GameClientTracker>().SetCurrentLevel(campaign, sortie.Mode);
        Open(world, scene);
        return world;
    }

    public static Outcome Play(string scene, SquadVehicle[] squad, int seed, Sortie sortie, int? level = null, bool countsAttacks = false)
    {
        using var world = Make(scene, squad, seed, sortie, level);
        // These are made only once the scene is open, as they look for their objects in it.
        var driver = new Driver(world);
        var harm = new HarmBook(world);
        var sights = new Sights(world);
        var attacks = countsAttacks ? new AttackBook(world) : null;
        // False only where a gate stands without a boss manager. Scenes without a gate count as
        // true, so they are played to their end.
        bool hasBoss = world.Scenes.FindFirst<BossGate>() is null || world.Scenes.FindFirst<BossLevelManager>() is not null;
        float frames = 0, bossFrames = 0;
        // The limit is 8 * 60 * 60 = 28800 frames, not counting those spent in Open.
        while (!IsOver(hasBoss) && !driver.IsLost && frames < LongestMinutes * 60 * FramesASecond)
        {
            if (sortie.IsDriven) driver.Drive();
            // Steering comes before the frame and the looks after it, so the observers see what
            // this frame has done.
            world.Loop.Frames(1);
            harm.Look();
            sights.Look();
            attacks?.Look();
            frames++;
            if (LevelManager.Instance.State == LevelState.StartedBossFight) bossFrames++;
        }
        bool isWon = LevelManager.Instance.State == LevelState.Victory;
        // The last case is left only when the time has run out.
        string end = driver.IsLost ? $"died to {harm.Last}"
            : LevelManager.Instance.State == LevelState.Defeat ? "the mission was lost"
            : IsOver(hasBoss) ? "its boss is still to be built" : $"stood at {driver.Place:0} before {driver.Goal}";
        // Frames become minutes for the whole battle and seconds for the boss: 7200 frames are 2
        // minutes, 600 boss frames 10 seconds. Without any harm, the quiet time is the whole
        // battle.
        return new Outcome(isWon, hasBoss, frames / FramesASecond / 60, bossFrames / FramesASecond, harm.BossHarm,
            LevelManager.Instance.TotalDeadEnemy, harm.Harm, harm.Spent, harm.Places, end, world.Scenes.FindFirst<AMissionHUD>()?.PercentMission, attacks)
        {
            QuietSeconds = (double)(harm.First ?? frames) / FramesASecond,
            EmptySeconds = sights.Longest,
            Alone = sights.Alone,
            EmptyPlace = sights.Place,
            Coins = world.Scenes.Active.Container.Resolve<PlayerItemReceiver>().TotalCoin,
        };
    }

    /// <summary>
    /// Without a boss to fight, reaching the gate ends the battle, which would otherwise run on to
    /// the time limit.
    /// </summary>
    static bool IsOver(bool hasBoss) => LevelManager.Instance.IsOver || (!hasBoss && LevelManager.Instance.State == LevelState.FacingBoss);

    static void Open(World world, string scene)
    {
        var load = world.Scenes.Load(scene);
        while (!load.IsDone) world.Loop.Advance(0);
        for (int frames = 0; LevelManager.Instance.State == LevelState.NotStarted; frames++)
        {
            // Gives up after more than 3600 frames and puts the log's lines above Info into the
            // message, as they may tell why.
            if (frames > LongestStart * FramesASecond)
                throw new TimeoutException($"{scene} does not begin: {string.Join('\n', world.Log.Lines.Where(static line => line.Level > LogLevel.Info))}");
            world.Loop.Frames(1);
        }
    }
}
