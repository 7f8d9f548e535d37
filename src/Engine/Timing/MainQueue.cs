using System.Collections.Concurrent;

namespace Drellix.Engine.Timing;

/// <summary>
/// The one way back to the loop's thread: finished loads, replies and awaited tasks go on here, at the start of a frame.
/// </summary>
public sealed class MainQueue : SynchronizationContext
{
    readonly ConcurrentQueue<(SendOrPostCallback Call, object? State)> _calls = new();
    Thread _thread = Thread.CurrentThread;

    public void Post(Action call) => Post(static state => ((Action)state!)(), call);

    public override void Post(SendOrPostCallback call, object? state) => _calls.Enqueue((call, state));

    public override void Send(SendOrPostCallback call, object? state)
    {
        if (Thread.CurrentThread == _thread) call(state);
        else throw new NotSupportedException("Post to the main queue; nobody may block on a frame.");
    }

    internal void MoveHere() => _thread = Thread.CurrentThread;

    /// <summary>Calls that come meanwhile wait for the next turn.</summary>
    internal void Run()
    {
        for (int left = _calls.Count; left > 0 && _calls.TryDequeue(out var next); left--)
        {
            try
            {
                next.Call(next.State);
            }
            catch (Exception error)
            {
                Log.Error(error, "main queue");
            }
        }
    }
}
