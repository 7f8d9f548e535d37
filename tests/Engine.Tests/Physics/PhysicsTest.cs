namespace Drellix.Engine.Tests.Physics;

/// <summary>Objects with colliders in a world of their own; those with an ear write what they hear.</summary>
public abstract class PhysicsTest : WorldTest
{
    protected sealed class Ear : Component
    {
        public Action<string, Contact>? OnHeard { get; set; }

        /// <summary>
        /// The trace entry comes before the handler, so it is kept even when the handler throws or
        /// destroys either object. Triggers write enter, stay and exit, solid contacts hit and
        /// part; a solid contact that merely lasts writes nothing.
        /// </summary>
        void Write(string what, Contact contact)
        {
            TraceHolder.Current.Add($"{Object.Name}:{what}:{contact.Other.Object.Name}");
            OnHeard?.Invoke(what, contact);
        }

        protected internal override void OnTriggerEnter(Contact contact) => Write("enter", contact);
        protected internal override void OnTriggerStay(Contact contact) => Write("stay", contact);
        protected internal override void OnTriggerExit(Contact contact) => Write("exit", contact);
        protected internal override void OnCollisionEnter(Contact contact) => Write("hit", contact);
        protected internal override void OnCollisionExit(Contact contact) => Write("part", contact);
    }

    /// <summary>
    /// The place is set before the components are added, so none of them starts at the origin and
    /// seems to move from there. They are added in the order given.
    /// </summary>
    protected static SceneObject Make(string name, float x, float y, int layer, params ReadOnlySpan<Component> components)
    {
        var made = new SceneObject(name) { Layer = layer };
        made.Transform.Position = new Vector3(x, y, 0);
        foreach (var component in components) made.Add(component);
        return made;
    }

    protected static CircleCollider Circle(float radius, bool trigger = false) => new() { Radius = radius, Trigger = trigger };

    protected static BoxCollider Box(float width, float length, bool trigger = false) => new() { Size = new Vector2(width, length), Trigger = trigger };

    /// <summary>Moves an object and goes on by a step; the answer is what was heard.</summary>
    protected string Step(SceneObject? moved = null, float x = 0, float y = 0)
    {
        // The numbers are a distance to add, not a place to go to, and they do nothing without an
        // object.
        if (moved is not null) moved.Transform.Position += new Vector3(x, y, 0);
        World.Loop.Steps(1);
        // Taking the trace also empties it, so the next step starts with a clean one.
        return TakeTrace();
    }
}
