using System.Reflection;

namespace Drellix.Engine.Content;

/// <summary>One operation with at most one constant.</summary>
sealed class Call
{
    readonly object _target;
    readonly MethodInfo _method;
    readonly object?[] _constants;
    MethodInvoker? _invoker;

    public Call(object target, MethodInfo method, object?[] constants) => (_target, _method, _constants) = (target, method, constants);

    /// <summary>The operation of an object itself or of its first component that has it.</summary>
    /// <param name="read">Turns the constant into what the operation takes; null when it cannot be.</param>
    public static Call? Find(object target, string operation, string? constant, Func<ParameterInfo, string, object?> read)
    {
        foreach (var on in target is SceneObject scene ? [scene, .. scene.Components] : new[] { target })
            foreach (var method in on.GetType().GetMethods(BindingFlags.Instance | BindingFlags.Public))
                if (method.Name == operation && !method.IsGenericMethod && Constants(method, constant, read) is { } constants)
                    return new Call(on, method, constants);
        return null;
    }

    public void Run()
    {
        if (_target.IsAlive()) (_invoker ??= MethodInvoker.Create(_method)).Invoke(_target, _constants.AsSpan());
    }

    public Call Aim(Func<object, object> replace) =>
        new(replace(_target), _method,
            Array.ConvertAll(_constants, constant => constant is SceneObject or Component or Transform ? replace(constant) : constant));

    public override string ToString() => $"{_target}.{_method.Name}";

    /// <summary>The arguments of a call, or null when the method wants others.</summary>
    static object?[]? Constants(MethodInfo method, string? constant, Func<ParameterInfo, string, object?> read)
    {
        var parameters = method.GetParameters();
        int given = constant is null ? 0 : 1;
        if (parameters.Length < given || parameters.Skip(given).Any(parameter => !parameter.HasDefaultValue)) return null;
        var constants = Array.ConvertAll(parameters, parameter => parameter.DefaultValue);
        if (constant is null) return constants;
        constants[0] = read(parameters[0], constant);
        return constants[0] is null ? null : constants;
    }
}
