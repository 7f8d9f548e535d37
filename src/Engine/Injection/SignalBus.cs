using System.Collections.Concurrent;

namespace Drellix.Engine.Injection;

/// <summary>
/// Typed events of one container. Firing and subscribing go to the nearest container that declares the type, so an actor's
/// own signals stay inside it. Delivery is synchronous, in order of subscription. Senders refill their payloads: copy
/// what you need, never keep one. A subscription ends with the component or the actor that made it.
/// </summary>
public sealed class SignalBus
{
    readonly Container _container;
    Channel?[] _channels = [];

    internal SignalBus(Container container) => _container = container;

    internal bool IsClosed { get; private set; }

    /// <param name="optional">A fire without subscribers is then silent; else the first one is reported.</param>
    public void Declare<T>(bool optional = false) where T : class
    {
        int index = SignalIndex<T>.Value;
        if (index >= _channels.Length) Array.Resize(ref _channels, Math.Max(index + 1, _channels.Length * 2));
        _channels[index] ??= new Channel<T>(optional);
    }

    public bool IsDeclared<T>() where T : class => Find<T>() is not null;

    public void Fire<T>(T signal) where T : class => Need<T>().Fire(signal);

    /// <summary>Fires a signal with an empty payload.</summary>
    public void Fire<T>() where T : class, new() => Need<T>().Fire(Empty<T>.Signal);

    /// <summary>Fires a signal whose class is only known at run time.</summary>
    public void FireObject(object signal) => ByType.Of(signal.GetType()).Fire(this, signal);

    public void Subscribe<T>(Action<T> handler) where T : class => Need<T>().Add(new Handler<T>(handler, handler, null, this, handler.Target as Component));

    public void Subscribe<T>(Action handler) where T : class => Need<T>().Add(new Handler<T>(handler, null, handler, this, handler.Target as Component));

    internal void Subscribe<T>(Action<T> handler, Component owner, bool whileOn) where T : class =>
        Need<T>().Add(new Handler<T>(handler, handler, null, this, owner, whileOn));

    internal void Subscribe<T>(Action handler, Component owner, bool whileOn) where T : class =>
        Need<T>().Add(new Handler<T>(handler, null, handler, this, owner, whileOn));

    public void Unsubscribe<T>(Action<T> handler) where T : class => Find<T>()?.Remove(handler);

    public void Unsubscribe<T>(Action handler) where T : class => Find<T>()?.Remove(handler);

    internal void Close() => IsClosed = true;

    /// <summary>Lets go of all who no longer listen. Most signals are fired too rarely to find them by themselves.</summary>
    internal void ForgetGone()
    {
        foreach (var channel in _channels) channel?.ForgetGone();
    }

    Channel<T>? Find<T>() where T : class
    {
        int index = SignalIndex<T>.Value;
        for (var at = _container; at is not null; at = at.Parent)
        {
            var channels = at.Signals._channels;
            if (index < channels.Length && channels[index] is { } channel) return (Channel<T>)channel;
        }
        return null;
    }

    Channel<T> Need<T>() where T : class =>
        Find<T>() ?? throw new InvalidOperationException(
            $"{typeof(T).Name} is not declared in {_container.Name} or around it: the installer of its sender must declare it.");

    static class SignalCount
    {
        public static int Last = -1;
    }

    static class SignalIndex<T>
    {
        public static readonly int Value = Interlocked.Increment(ref SignalCount.Last);
    }

    static class Empty<T> where T : class, new()
    {
        public static readonly T Signal = new();
    }

    /// <summary>Bridges from a run-time type to the generic operations.</summary>
    abstract class ByType
    {
        static readonly ConcurrentDictionary<Type, ByType> _all = new();

        public static ByType Of(Type type) =>
            _all.GetOrAdd(type, static each => (ByType)Activator.CreateInstance(typeof(ByType<>).MakeGenericType(each))!);

        public abstract void Fire(SignalBus bus, object signal);
    }

    sealed class ByType<T> : ByType where T : class
    {
        public override void Fire(SignalBus bus, object signal) => bus.Fire((T)signal);
    }
}

abstract class Channel
{
    public abstract void ForgetGone();
}

/// <param name="Key">What was subscribed; the same handler counts once.</param>
/// <param name="Through">The bus it came through: it ends with that bus's container.</param>
/// <param name="Owner">It ends with this component.</param>
/// <param name="WhileOn">It hears nothing while its owner is off, and ends then if it came while the owner was on.</param>
readonly record struct Handler<T>(Delegate? Key, Action<T>? WithPayload, Action? Plain, SignalBus Through, Component? Owner, bool WhileOn = false)
{
    readonly int _spell = WhileOn && Owner!.IsOn ? Owner.Spell : 0;

    public bool IsOver => Through.IsClosed || Owner is { IsGone: true } || (_spell > 0 && Owner!.Spell != _spell);

    public bool IsDeaf => WhileOn && !Owner!.IsOn;
}

/// <summary>The subscribers of one signal. One added during a fire does not get it, one removed is no longer called.</summary>
sealed class Channel<T>(bool optional) : Channel where T : class
{
    Handler<T>[] _handlers = new Handler<T>[4];
    int _count, _depth;
    bool _hasHoles, _hasWarned = optional;

    public void Add(in Handler<T> handler)
    {
        int known = IndexOf(handler.Key!);
        if (known >= 0 && !_handlers[known].IsOver) return;
        if (known >= 0) Drop(known);
        if (_count == _handlers.Length && _depth == 0) ForgetGone();
        if (_count == _handlers.Length) Array.Resize(ref _handlers, _count * 2);
        _handlers[_count++] = handler;
    }

    public void Remove(Delegate key)
    {
        int at = IndexOf(key);
        if (at >= 0) Drop(at);
    }

    public void Fire(T signal)
    {
        int end = _count;
        if (end == 0 && !_hasWarned)
        {
            _hasWarned = true;
            Log.Warning($"{typeof(T).Name} was fired, but nobody listens.");
        }
        _depth++;
        for (int i = 0; i < end; i++)
        {
            ref readonly var handler = ref _handlers[i];
            if (handler.Key is not { } key) continue;
            if (handler.IsOver)
            {
                Drop(i);
                continue;
            }
            if (handler.IsDeaf) continue;
            try
            {
                if (handler.WithPayload is { } call) call(signal);
                else handler.Plain!();
            }
            catch (Exception error)
            {
                Log.Error(error, key);
            }
        }
        if (--_depth == 0 && _hasHoles) Close();
    }

    public override void ForgetGone()
    {
        for (int i = _count - 1; i >= 0; i--)
            if (_handlers[i] is { Key: not null, IsOver: true }) Drop(i);
    }

    int IndexOf(Delegate key)
    {
        for (int i = 0; i < _count; i++)
            if (_handlers[i].Key is { } other && other.Equals(key)) return i;
        return -1;
    }

    void Drop(int at)
    {
        _handlers[at] = default;
        _hasHoles = true;
        if (_depth == 0) Close();
    }

    void Close()
    {
        int kept = 0;
        for (int i = 0; i < _count; i++)
            if (_handlers[i].Key is not null) _handlers[kept++] = _handlers[i];
        Array.Clear(_handlers, kept, _count - kept);
        _count = kept;
        _hasHoles = false;
    }
}
