namespace Drellix.Engine.Tests;

/// <summary>A world of its own for each test, with an open scene and a trace to write into.</summary>
public abstract class WorldTest : IDisposable
{
    protected WorldTest()
    {
        World = new World();
        World.Scenes.Open("Test");
        Trace = [];
        TraceHolder.Current = Trace;
    }

    protected World World { get; }

    protected List<string> Trace { get; }

    protected string TakeTrace()
    {
        var text = string.Join(" ", Trace);
        Trace.Clear();
        return text;
    }

    public void Dispose() => World.Dispose();
}

static class TraceHolder
{
    [ThreadStatic] public static List<string> Current = null!;
}

/// <summary>Writes each hook with the name of its object.</summary>
class Tracer : Component
{
    public Action<string>? OnHook { get; set; }

    void Write(string hook)
    {
        TraceHolder.Current.Add($"{Object.Name}.{hook}");
        OnHook?.Invoke(hook);
    }

    protected internal override void OnCreated() => Write("created");
    protected internal override void OnEnabled() => Write("on");
    protected internal override void OnDisabled() => Write("off");
    protected internal override void OnStarted() => Write("started");
    protected internal override void OnFrame() => Write("frame");
    protected internal override void OnDestroyed() => Write("destroyed");
}

[Order(-1)]
sealed class EarlyTracer : Tracer;
