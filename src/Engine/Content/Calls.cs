using System.Reflection;

namespace Drellix.Engine.Content;

/// <summary>
/// An ordered list of operations that content wires, such as <c>#Door.Open; #Siren.PlaySound boss_warning</c>. Code may
/// listen too. An empty one does nothing.
/// </summary>
public sealed class Calls
{
    readonly Call[] _bound;
    Action[] _listeners = [];

    public Calls() => _bound = [];

    internal Calls(Call[] bound) => _bound = bound;

    public bool IsEmpty => _bound.Length == 0 && _listeners.Length == 0;

    public void Add(Action listener) => _listeners = [.. _listeners, listener];

    public void Remove(Action listener)
    {
        int at = Array.IndexOf(_listeners, listener);
        if (at >= 0) _listeners = [.. _listeners[..at], .. _listeners[(at + 1)..]];
    }

    /// <summary>Removes what code added; what content wired stays.</summary>
    public void RemoveAll() => _listeners = [];

    /// <summary>A listener added meanwhile is not called, nor is one removed meanwhile.</summary>
    public void Run()
    {
        foreach (var call in _bound) Guard.Run(call, static each => each.Run());
        var now = _listeners;
        foreach (var listener in now)
            if (now == _listeners || Array.IndexOf(_listeners, listener) >= 0) Guard.Run(listener);
    }

    /// <summary>The same calls with their targets replaced, for copies of the tree.</summary>
    internal Calls Aim(Func<object, object> replace) => new(Array.ConvertAll(_bound, call => call.Aim(replace)));
}

/// <summary>One operation with at most one constant.</summary>
sealed class Call
{
    readonly object _target;
    readonly MethodInfo _method;
    readonly object?[] _constants;
    MethodInvoker? _invoker;

    public Call(object target, MethodInfo method, object?[] constants) => (_target, _method, _constants) = (target, method, constants);

    /// <summary>The operation of an object itself or of its first component that has it.</summary>
    /// <param name="read">Turns the constant into the type that the operation takes; null when it cannot be.</param>
    public static Call? Find(object target, string operation, string? constant, Func<Type, string, object?> read)
    {
        foreach (var on in target is SceneObject scene ? [scene, .. scene.Components] : new[] { target })
            foreach (var method in on.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public))
                if (method.Name == operation && !method.IsGenericMethod && Constants(method, constant, read) is { } constants) return new Call(on, method, constants);
        return null;
    }

    public void Run()
    {
        if (_target.IsAlive()) (_invoker ??= MethodInvoker.Create(_method)).Invoke(_target, _constants.AsSpan());
    }

    public Call Aim(Func<object, object> replace) =>
        new(replace(_target), _method, Array.ConvertAll(_constants, constant => constant is SceneObject or Component or Transform ? replace(constant) : constant));

    public override string ToString() => $"{_target}.{_method.Name}";

    /// <summary>The arguments of a call, or null when the method wants others.</summary>
    static object?[]? Constants(MethodInfo method, string? constant, Func<Type, string, object?> read)
    {
        var parameters = method.GetParameters();
        int given = constant is null ? 0 : 1;
        if (parameters.Length < given || parameters.Skip(given).Any(parameter => !parameter.HasDefaultValue)) return null;
        var constants = Array.ConvertAll(parameters, parameter => parameter.DefaultValue);
        if (constant is null) return constants;
        constants[0] = read(parameters[0].ParameterType, constant);
        return constants[0] is null ? null : constants;
    }
}
