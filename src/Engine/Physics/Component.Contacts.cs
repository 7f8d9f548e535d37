namespace Drellix.Engine.Scenes;

/// <summary>
/// Contacts of the colliders on the component's own object. They are told after the step's moves, to both sides, also to
/// components that are switched off by an earlier call of the same contact. Handlers may change anything.
/// </summary>
public abstract partial class Component
{
    /// <summary>Something came to overlap a trigger, or this trigger came to overlap something.</summary>
    protected internal virtual void OnTriggerEnter(Contact contact)
    {
    }

    /// <summary>Each further step of an overlap.</summary>
    protected internal virtual void OnTriggerStay(Contact contact)
    {
    }

    protected internal virtual void OnTriggerExit(Contact contact)
    {
    }

    /// <summary>Two solid colliders met.</summary>
    protected internal virtual void OnCollisionEnter(Contact contact)
    {
    }

    protected internal virtual void OnCollisionExit(Contact contact)
    {
    }
}
