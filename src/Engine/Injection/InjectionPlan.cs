/*
 * Works out by reflection how to construct a class and what to fill in it, and keeps the answer
 * for each type. Container.Create calls Construct and then Inject with the same array of extra
 * values, so what the constructor took is not handed out again. Container.Inject uses only the
 * second half, for objects that already exist. Both ask the extra values first and the container
 * second.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Drellix.Engine.Injection;

/// <summary>What a class wants injected, read once by reflection.</summary>
sealed class InjectionPlan
{
    /// <summary>
    /// DeclaredOnly makes each class in the chain report just its own members; otherwise inherited
    /// ones would be listed again at each level.
    /// </summary>
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Shared by all containers, so a plan must hold nothing that belongs to one container or one
    /// target.
    /// </summary>
    static readonly ConcurrentDictionary<Type, InjectionPlan> _plans = new();

    readonly record struct Member(Type Type, bool IsOptional, Action<object, object?> Set, string Name);

    readonly record struct HookCall(MethodInvoker Call, Parameter[] Parameters, bool IsOptional, string Name);

    readonly record struct Parameter(Type Type, bool IsOptional, object? Default, string Name);

    readonly Type _type;
    readonly List<Member> _members = [];
    readonly List<HookCall> _hooks = [];
    readonly ConstructorInvoker? _constructor;
    readonly Parameter[] _constructorParameters = [];

    InjectionPlan(Type type)
    {
        _type = type;
        // A stack turns the walk from derived to base around: for C : B : Component, C and then B
        // are pushed, and B is read first. Component itself is left out.
        var chain = new Stack<Type>();
        for (var at = type; at is not null && at != typeof(object) && at != typeof(Component); at = at.BaseType) chain.Push(at);
        foreach (var level in chain) ReadLevel(level);

        var constructors = type.GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic);
        // A marked constructor wins, whatever its access. Next comes the public one with the most
        // parameters, and without any public one the first that reflection lists.
        var chosen = Array.Find(constructors, each => each.IsDefined(typeof(InjectAttribute)))
            ?? constructors.Where(each => each.IsPublic).DefaultIfEmpty(constructors.FirstOrDefault()).MaxBy(each => each?.GetParameters().Length ?? 0);
        // The members are already read at this point; only Construct is closed to such a type.
        if (chosen is null || type.IsAbstract) return;
        _constructor = ConstructorInvoker.Create(chosen);
        _constructorParameters = Array.ConvertAll(chosen.GetParameters(), ReadParameter);
    }

    public static InjectionPlan Of(Type type) => _plans.GetOrAdd(type, static each => new InjectionPlan(each));

    /// <summary>
    /// Leaves the constructor out of account, since this is asked about objects that already exist.
    /// </summary>
    public bool IsEmpty => _members.Count == 0 && _hooks.Count == 0;

    public object Construct(Container container, object?[] extra)
    {
        if (_constructor is null) throw new InvalidOperationException($"{_type.Name} cannot be made: it is abstract or has no constructor.");
        return _constructor.Invoke(Resolve(_constructorParameters, container, extra, ".ctor").AsSpan());
    }

    /// <summary>
    /// All members of the whole chain are set before the first hook runs, so a hook can use fields
    /// of derived classes too.
    /// </summary>
    public void Inject(object target, Container container, object?[] extra)
    {
        foreach (var member in _members)
        {
            var value = Take(member.Type, extra) ?? container.TryResolve(member.Type);
            // With nothing found, an optional member is not touched and keeps the value its
            // initializer gave it.
            if (value is not null) member.Set(target, value);
            else if (!member.IsOptional) throw Missing(member.Type, member.Name);
        }
        foreach (var hook in _hooks)
        {
            // Only looks at the extra values without taking them, so they are still there for the
            // call or for later hooks. One parameter that cannot be found skips the whole hook,
            // even if that parameter has a default.
            if (hook.IsOptional && Array.Exists(hook.Parameters, each => IndexOf(each.Type, extra) < 0 && container.TryResolve(each.Type) is null)) continue;
            hook.Call.Invoke(target, Resolve(hook.Parameters, container, extra, hook.Name).AsSpan());
        }
    }

    void ReadLevel(Type level)
    {
        foreach (var field in level.GetFields(Declared))
            if (field.GetCustomAttribute<InjectAttribute>() is { } inject)
                _members.Add(new Member(field.FieldType, inject.Optional, field.SetValue, field.Name));
        foreach (var property in level.GetProperties(Declared))
            if (property.GetCustomAttribute<InjectAttribute>() is { } inject)
                _members.Add(new Member(property.PropertyType, inject.Optional, property.SetValue, property.Name));
        // The mark is read without inheritance, so an override lacking its own is not listed; the
        // call through the base declaration still reaches it, as the method is virtual.
        foreach (var method in level.GetMethods(Declared))
            if (method.GetCustomAttribute<InjectAttribute>(false) is { } inject && !IsOverridden(method))
                _hooks.Add(new HookCall(MethodInvoker.Create(method), Array.ConvertAll(method.GetParameters(), ReadParameter), inject.Optional, method.Name));
    }

    /// <summary>An overridden hook is called once, through its first declaration.</summary>
    bool IsOverridden(MethodInfo method) => method.GetBaseDefinition() != method && method.GetBaseDefinition().IsDefined(typeof(InjectAttribute), false);

    /// <summary>
    /// A parameter marked optional but without a default value is passed null when nothing is
    /// found.
    /// </summary>
    static Parameter ReadParameter(ParameterInfo info) => new(info.ParameterType,
        info.HasDefaultValue || info.GetCustomAttribute<InjectAttribute>() is { Optional: true },
        info.HasDefaultValue ? info.DefaultValue : null, info.Name ?? "?");

    /// <summary>
    /// Fills the parameters from left to right; the default is used only after both the extra
    /// values and the container gave nothing.
    /// </summary>
    object?[] Resolve(Parameter[] parameters, Container container, object?[] extra, string member)
    {
        if (parameters.Length == 0) return [];
        var values = new object?[parameters.Length];
        for (int i = 0; i < values.Length; i++)
        {
            var wanted = parameters[i];
            values[i] = Take(wanted.Type, extra) ?? container.TryResolve(wanted.Type);
            if (values[i] is not null) continue;
            if (!wanted.IsOptional) throw Missing(wanted.Type, $"{member}({wanted.Name})");
            values[i] = wanted.Default;
        }
        return values;
    }

    /// <summary>Each extra value is given away once, so that two of one type keep their order.</summary>
    static object? Take(Type type, object?[] extra)
    {
        // Emptied slots never match again, because null is an instance of no type. With extra
        // values 3 and 5, the first int parameter gets 3 and the second 5.
        int at = IndexOf(type, extra);
        if (at < 0) return null;
        var value = extra[at];
        extra[at] = null;
        return value;
    }

    /// <summary>
    /// Matches by assignability, not by exact type, so a parameter of a base type or interface
    /// takes the first remaining value that fits.
    /// </summary>
    static int IndexOf(Type type, object?[] extra) => Array.FindIndex(extra, type.IsInstanceOfType);

    InvalidOperationException Missing(Type wanted, string member) => new($"{_type.Name}.{member} needs {wanted.Name}, which is bound nowhere.");
}
