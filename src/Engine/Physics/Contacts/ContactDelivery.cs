/*
 * Brings one contact to the components of one object: Tell maps the kind to a hook and picks the
 * components that have it, and Call runs the matching method.
 */
namespace Drellix.Engine.Physics.Contacts;

enum ContactKind { TriggerEnter, TriggerStay, TriggerExit, CollisionEnter, CollisionExit }

/// <summary>Calls the contact hooks of an object's components, each by itself.</summary>
static class ContactDelivery
{
    public static void Tell(SceneObject hearer, ContactKind kind, in Contact contact)
    {
        // Enter and exit share one hook; stay, told at each further step of an overlap, has its
        // own.
        var hook = kind switch
        {
            ContactKind.TriggerStay => Hook.TriggerStay,
            ContactKind.TriggerEnter or ContactKind.TriggerExit => Hook.Trigger,
            _ => Hook.Collision,
        };
        var components = hearer.ComponentList;
        for (int i = 0; i < components.Count; i++)
        {
            var component = components[i];
            // Tested right before each call, so a component that an earlier handler switched off
            // hears nothing.
            if (!component.Kind.Has(hook) || !component.Enabled || component.IsGone) continue;
            try
            {
                Call(component, kind, contact);
            }
            catch (Exception error)
            {
                // A handler that throws is logged, and the next components still hear.
                Log.Error(error, component);
            }
        }
    }

    static void Call(Component component, ContactKind kind, in Contact contact)
    {
        switch (kind)
        {
            case ContactKind.TriggerEnter: component.OnTriggerEnter(contact); break;
            case ContactKind.TriggerStay: component.OnTriggerStay(contact); break;
            case ContactKind.TriggerExit: component.OnTriggerExit(contact); break;
            case ContactKind.CollisionEnter: component.OnCollisionEnter(contact); break;
            default: component.OnCollisionExit(contact); break;
        }
    }
}
