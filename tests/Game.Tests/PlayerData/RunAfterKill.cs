namespace Drellix.Game.Tests.PlayerData;

/// <summary>The next start of a game whose program was killed: it finds what had been saved by then, and nothing else.</summary>
static class RunAfterKill
{
    /// <param name="world">Goes on, as if nothing had happened.</param>
    /// <param name="look">At the player of the next start.</param>
    public static T See<T>(World world, Func<UserRecordManager, T> look)
    {
        // Waits for the disk, but writes nothing that was not saved.
        ((LocalDataServices)world.Project.Resolve<ILocalDataServices>()).Dispose();
        string folder = Directory.CreateTempSubdirectory("killed").FullName;
        foreach (string name in new[] { "game_state", "store.key" }) File.Copy(world.Folder[name], Path.Combine(folder, name));
        T? seen = default;
        // Each thread has one world.
        var next = new Thread(() =>
        {
            using var run = new PlayerRun(folder, DateTime.UtcNow);
            seen = look(run.Player);
        });
        next.Start();
        next.Join();
        Directory.Delete(folder, recursive: true);
        return seen!;
    }
}
