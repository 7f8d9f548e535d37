namespace Drellix.Engine.Injection;

/// <summary>
/// Marks what the container fills: a constructor, fields, properties, and hook methods whatever their name. All hooks of a
/// class chain run, base first, after the fields.
/// </summary>
[AttributeUsage(AttributeTargets.Constructor | AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method | AttributeTargets.Parameter)]
public sealed class InjectAttribute : Attribute
{
    /// <summary>Stays at its default when nothing is bound.</summary>
    public bool Optional { get; init; }
}

/// <summary>Records bindings and signal types; nothing is resolved until all installers have run.</summary>
public interface IInstaller
{
    void Install(Container container);
}

/// <summary>
/// A start hook, called once in binding order, project first, after everything was injected. A class bound under its own
/// name only gets no call.
/// </summary>
public interface IInitializable
{
    void Initialize();
}

/// <summary>An installer that stands in a scene or template. It gives its object a container inside the one above.</summary>
public abstract class InstallerComponent : Component, IInstaller
{
    public abstract void Install(Container container);
}
