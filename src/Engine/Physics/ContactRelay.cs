/*
 * Hands each contact hook of its own object to Owner through Pass and ContactDelivery, with the
 * contact unchanged, so Own still names the part's collider.
 */
using Drellix.Engine.Physics.Contacts;

namespace Drellix.Engine.Physics;

/// <summary>Passes the contacts of the colliders on its own object on to another one, so that a part serves its owner.</summary>
public sealed class ContactRelay : Component
{
    [Setting("Who hears; left out, the nearest object above with a body, else the parent.")] public SceneObject? Owner { get; set; }

    protected internal override void OnCreated()
    {
        // Starts at the parent, so a body on the object itself does not count; an Owner already
        // set skips the search.
        for (var at = Transform.Parent; Owner is null && at is not null; at = at.Parent)
            if (at.Object.Get<Body>() is not null) Owner = at.Object;
        Owner ??= Transform.Parent?.Object;
    }

    protected internal override void OnTriggerEnter(Contact contact) => Pass(ContactKind.TriggerEnter, contact);

    protected internal override void OnTriggerStay(Contact contact) => Pass(ContactKind.TriggerStay, contact);

    protected internal override void OnTriggerExit(Contact contact) => Pass(ContactKind.TriggerExit, contact);

    protected internal override void OnCollisionEnter(Contact contact) => Pass(ContactKind.CollisionEnter, contact);

    protected internal override void OnCollisionExit(Contact contact) => Pass(ContactKind.CollisionExit, contact);

    void Pass(ContactKind kind, in Contact contact)
    {
        // Without the second test, Tell would reach this relay again and recurse without end.
        if (Owner.IsAlive() && Owner != Object) ContactDelivery.Tell(Owner, kind, contact);
    }
}
