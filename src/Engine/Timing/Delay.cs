namespace Drellix.Engine.Timing;

/// <summary>
/// Awaitable waits for tasks on the main loop. Without a token of its own a task ends with the active scene. A cancelled
/// wait throws <see cref="OperationCanceledException"/>, which <see cref="Tasks.Forget"/> passes over in silence.
/// </summary>
public static class Delay
{
    public static Task NextFrame(CancellationToken token = default) => For(Wait.NextFrame, token);

    public static Task Frames(int count, CancellationToken token = default) => For(Wait.Frames(count), token);

    /// <summary>Scaled time.</summary>
    public static Task Seconds(float seconds, CancellationToken token = default) => For(Wait.Seconds(seconds), token);

    public static Task RealSeconds(float seconds, CancellationToken token = default) => For(Wait.RealSeconds(seconds), token);

    /// <summary>True when the condition held in time; <paramref name="realSeconds"/> limits the wait.</summary>
    public static async Task<bool> Until(Func<bool> condition, float realSeconds = float.PositiveInfinity, CancellationToken token = default)
    {
        var time = World.Current.Time;
        double end = time.ExactRealNow + realSeconds;
        bool isMet = false;
        await For(Wait.Until(() => (isMet = condition()) || time.ExactRealNow >= end), token);
        return isMet;
    }

    public static Task For(in Wait wait, CancellationToken token = default)
    {
        if (wait.IsOver) return Task.CompletedTask;
        var world = World.Current;
        if (!token.CanBeCanceled) token = world.Scenes.Active.LifeToken;
        if (token.IsCancellationRequested) return Task.FromCanceled(token);
        var waiter = new Waiter(token);
        world.Waits.Add(wait, waiter);
        return waiter.Task;
    }

    sealed class Waiter : IWaiter
    {
        readonly TaskCompletionSource _source = new();
        readonly CancellationTokenRegistration _registration;

        public Waiter(CancellationToken token) =>
            _registration = token.Register(() => _source.TrySetCanceled(token));

        public Task Task => _source.Task;

        public bool IsWaiting => !_source.Task.IsCompleted;

        public void Resume(double due, Exception? error)
        {
            _registration.Dispose();
            if (error is null) _source.TrySetResult();
            else _source.TrySetException(error);
        }
    }
}

public static class Tasks
{
    /// <summary>Lets a task run on its own: an error is logged with its owner, a cancelled one ends in silence.</summary>
    public static async void Forget(this Task task, object? owner = null)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error(error, owner);
        }
    }
}
