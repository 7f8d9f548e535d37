namespace Drellix.Engine.Timing;

/// <summary>Work on other threads, while the frames go on.</summary>
public static class Workers
{
    /// <summary>The caller goes on in a later frame; in a run that repeats always in the next one, which then waits for the work.</summary>
    public static Task Run(Action work, CancellationToken token = default) => Follow(Task.Run(work, token));

    /// <summary>The same for work that has begun already, to be awaited once.</summary>
    public static Task Follow(Task running) => World.Current.Loop.Repeats ? EndInNextFrame(running) : running;

    static async Task EndInNextFrame(Task running)
    {
        await Delay.NextFrame(World.Current.LifeToken);
        running.GetAwaiter().GetResult();
    }
}
