namespace Drellix.Engine.Physics;

/// <summary>
/// Makes all colliders on its object and below it move as one: they never touch each other. Bodies are moved by writing
/// transforms or by <see cref="MoveTo"/>; both make contacts.
/// </summary>
[Partner]
public sealed class Body : Component
{
    [Setting("Solid things push it aside. Off for what nothing can hold up, such as a train.")]
    public bool Pushed { get; set; } = true;

    Vector2 _target;
    bool _isMoving;

    internal List<Collider> Colliders { get; } = [];

    public Vector2 Position => Transform.Position.Flat();

    /// <summary>Asks for a move in this step, after all step hooks. The depth stays; the last call counts.</summary>
    public void MoveTo(Vector2 target)
    {
        _target = target;
        if (_isMoving) return;
        _isMoving = true;
        World.Physics.Movers.Add(this);
    }

    /// <summary>Forgets the move that was asked for. Bodies keep no speed of their own.</summary>
    public void Stop() => _target = Position;

    protected internal override void OnCreated() => Gather(Transform);

    protected internal override void OnEnabled() => UpdateColliders();

    protected internal override void OnDisabled() => UpdateColliders();

    internal override void MarkGone()
    {
        base.MarkGone();
        for (int i = Colliders.Count - 1; i >= 0; i--)
        {
            var collider = Colliders[i];
            collider.FindBody();
            collider.UpdateIn();
        }
    }

    /// <summary>Moves at last. A long way ends at the first solid thing, however thin.</summary>
    internal void Move()
    {
        _isMoving = false;
        if (!IsOn || IsGone) return;
        var way = _target - Position;
        if (way == Vector2.Zero) return;
        if (Pushed) way = World.Physics.Held(this, way);
        Push(way);
    }

    internal void Push(Vector2 way) => Transform.Position += way.At(0);

    /// <summary>Colliders that were on before this body came.</summary>
    void Gather(Transform at)
    {
        foreach (var component in at.Object.ComponentList)
            if (component is Collider { IsOn: true } collider) collider.FindBody();
        foreach (var child in at.ChildList) Gather(child);
    }

    void UpdateColliders()
    {
        foreach (var collider in Colliders) collider.UpdateIn();
    }
}
