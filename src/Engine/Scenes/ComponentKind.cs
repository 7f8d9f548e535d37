/*
 * Finds by reflection which hooks a component class overrides and keeps them as bits, together
 * with the class's order, for all instances to share. Component's constructor fetches the kind
 * through Of. HookLists then asks Has, so a component joins only the passes whose hooks it
 * overrides, while ByOrder and HookPass go by Order.
 */
using System.Collections.Concurrent;

namespace Drellix.Engine.Scenes;

/// <summary>Hooks of one class run before those of classes with a higher number: aim, turn, fire.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}

[Flags]
enum Hook
{
    Started = 1, Step = 2, Frame = 4, Late = 8, Paused = 16, Focus = 32, Quit = 64, Filled = 128, Trigger = 256, TriggerStay = 512, Collision = 1024,
    Enabled = 2048, Disabled = 4096,
}

/// <summary>What the engine knows of a component class: its order and the hooks that it overrides.</summary>
sealed class ComponentKind
{
    static readonly ConcurrentDictionary<Type, ComponentKind> _kinds = new();

    /// <summary>
    /// Trigger and Collision stand twice: overriding either method sets the bit. OnCreated and
    /// OnDestroyed have no bit, as Component calls them without asking Has.
    /// </summary>
    static readonly (Hook Hook, string Method)[] _methods =
    [
        (Hook.Enabled, nameof(Component.OnEnabled)), (Hook.Disabled, nameof(Component.OnDisabled)),
        (Hook.Started, nameof(Component.OnStarted)), (Hook.Step, nameof(Component.OnStep)), (Hook.Frame, nameof(Component.OnFrame)),
        (Hook.Late, nameof(Component.OnLate)), (Hook.Paused, nameof(Component.OnPaused)), (Hook.Focus, nameof(Component.OnFocus)),
        (Hook.Quit, nameof(Component.OnQuit)), (Hook.Filled, nameof(Component.OnFilled)),
        (Hook.Trigger, nameof(Component.OnTriggerEnter)), (Hook.Trigger, nameof(Component.OnTriggerExit)), (Hook.TriggerStay, nameof(Component.OnTriggerStay)),
        (Hook.Collision, nameof(Component.OnCollisionEnter)), (Hook.Collision, nameof(Component.OnCollisionExit)),
    ];

    readonly Hook _hooks;

    ComponentKind(Type type)
    {
        // The attribute is inherited; a class without one counts as 0, so negative orders run
        // before it.
        Order = type.GetCustomAttributes(typeof(OrderAttribute), true) is [OrderAttribute order, ..] ? order.Order : 0;
        const System.Reflection.BindingFlags Own =
            System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.Public | System.Reflection.BindingFlags.NonPublic;
        // An override in any class between Component and this one counts. Overriding OnStep and
        // OnFrame alone gives 2 | 4 = 6.
        foreach (var (hook, method) in _methods)
            if (type.GetMethod(method, Own)?.DeclaringType != typeof(Component)) _hooks |= hook;
    }

    public int Order { get; }

    public static ComponentKind Of(Type type) => _kinds.GetOrAdd(type, static each => new ComponentKind(each));

    public bool Has(Hook hook) => (_hooks & hook) != 0;
}
