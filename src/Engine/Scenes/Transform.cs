namespace Drellix.Engine.Scenes;

/// <summary>
/// Place, rotation and scale of an object in three dimensions, relative to its parent. World values are worked out when
/// read; a write marks everything below as outdated, once.
/// </summary>
public class Transform
{
    Vector3 _localPosition, _position;
    Quaternion _localRotation = Quaternion.Identity, _rotation = Quaternion.Identity;
    Vector3 _localScale = Vector3.One, _scale = Vector3.One;
    bool _isOutdated;

    public SceneObject Object { get; internal set; } = null!;

    public Transform? Parent { get; private set; }

    public IReadOnlyList<Transform> Children => ChildList;

    public int ChildCount => ChildList.Count;

    /// <summary>Told once each time world values go out of date, until they are read again.</summary>
    internal ITransformListener? Listener { get; set; }

    public Transform Root => Parent?.Root ?? this;

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set
        {
            if (_localPosition == value) return;
            _localPosition = value;
            Outdate();
        }
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set
        {
            if (_localRotation == value) return;
            _localRotation = value;
            Outdate();
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set
        {
            if (_localScale == value) return;
            _localScale = value;
            Outdate();
        }
    }

    public Vector3 Position
    {
        get
        {
            if (_isOutdated) Update();
            return _position;
        }
        set => LocalPosition = Parent is null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get
        {
            if (_isOutdated) Update();
            return _rotation;
        }
        set => LocalRotation = Parent is null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>Product of the local scales from the root down.</summary>
    public Vector3 Scale
    {
        get
        {
            if (_isOutdated) Update();
            return _scale;
        }
    }

    /// <summary>Degrees in 0..360, applied z, then x, then y.</summary>
    public Vector3 Euler
    {
        get => Rotations.ToEuler(Rotation);
        set => Rotation = Rotations.FromEuler(value);
    }

    public Vector3 LocalEuler
    {
        get => Rotations.ToEuler(LocalRotation);
        set => LocalRotation = Rotations.FromEuler(value);
    }

    /// <summary>The local z axis in the world. Setting it turns the object with (0, 1, 0) as up.</summary>
    public Vector3 Forward
    {
        get => Vector3.Transform(Vector3.UnitZ, Rotation);
        set => Rotation = Rotations.Look(value);
    }

    public Vector3 Up
    {
        get => Vector3.Transform(Vector3.UnitY, Rotation);
        set => Rotation = Rotations.FromTo(Vector3.UnitY, value);
    }

    public Vector3 Right
    {
        get => Vector3.Transform(Vector3.UnitX, Rotation);
        set => Rotation = Rotations.FromTo(Vector3.UnitX, value);
    }

    public Matrix4x4 Matrix =>
        Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Rotation) * Matrix4x4.CreateTranslation(Position);

    public int SiblingIndex
    {
        get => Parent?.ChildList.IndexOf(this) ?? 0;
        set
        {
            if (Parent is null) return;
            Parent.ChildList.Remove(this);
            Parent.ChildList.Insert(Math.Clamp(value, 0, Parent.ChildList.Count), this);
            Parent.OnChildrenChanged();
        }
    }

    public void Place(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    public void PlaceLocal(Vector3 position, Quaternion rotation)
    {
        LocalPosition = position;
        LocalRotation = rotation;
    }

    /// <summary>A point given in this transform's own space, in the world.</summary>
    public Vector3 ToWorld(Vector3 local) => Position + Vector3.Transform(Scale * local, Rotation);

    public Vector3 ToLocal(Vector3 world)
    {
        var (turned, turn, scale) = (world - Position, Rotation, Scale);
        if (!turn.IsIdentity) turned = Vector3.Transform(turned, Quaternion.Inverse(turn));
        if (scale == Vector3.One) return turned;
        return new Vector3(Over(turned.X, scale.X), Over(turned.Y, scale.Y), Over(turned.Z, scale.Z));

        static float Over(float value, float by) => by == 0 ? 0 : value / by;
    }

    /// <summary>Moves the object below another one, as its last child; null puts it among the top objects of its scene.</summary>
    public void SetParent(Transform? parent, bool keepWorld = true)
    {
        parent ??= Object.Scene?.Root.Transform;
        if (parent == Parent || parent == this) return;
        if (parent is not null && parent.IsBelow(this)) throw new InvalidOperationException($"\"{Object.Name}\" cannot stand below itself.");

        var before = Parent;
        var (position, rotation, scale) = keepWorld ? (Position, Rotation, Scale) : default;
        before?.ChildList.Remove(this);
        before?.OnChildrenChanged();
        Parent = parent;
        parent?.ChildList.Add(this);
        parent?.OnChildrenChanged();
        if (keepWorld)
        {
            var over = parent?.Scale ?? Vector3.One;
            LocalScale = new Vector3(over.X == 0 ? 0 : scale.X / over.X, over.Y == 0 ? 0 : scale.Y / over.Y, over.Z == 0 ? 0 : scale.Z / over.Z);
            Outdate();
            Position = position;
            Rotation = rotation;
        }
        Outdate();
        TellParentChanged();
        OnParentChanged(before, keepWorld);
        Object.Refresh();
    }

    /// <summary>True when the other transform is this one's parent, grandparent and so on.</summary>
    public bool IsBelow(Transform other)
    {
        for (var at = Parent; at is not null; at = at.Parent)
            if (at == other) return true;
        return false;
    }

    /// <summary>A child by name, or by a path such as "Rig/Barrel"; inactive ones count too.</summary>
    public Transform? Find(string path)
    {
        var at = this;
        foreach (var part in path.Split('/'))
        {
            var next = at.ChildList.Find(child => child.Object.Name == part && !child.Object.IsGone);
            if (next is null) return null;
            at = next;
        }
        return at;
    }

    /// <summary>The first object of this name at any depth, nearest level first.</summary>
    public Transform? FindDeep(string name)
    {
        if (Find(name) is { } found) return found;
        foreach (var child in ChildList)
            if (child.FindDeep(name) is { } deeper) return deeper;
        return null;
    }

    internal List<Transform> ChildList { get; } = [];

    /// <summary>Called after the list of children changed; layouts listen here.</summary>
    protected internal virtual void OnChildrenChanged()
    {
    }

    protected internal virtual void OnParentChanged(Transform? before, bool keepWorld)
    {
    }

    internal void Detach()
    {
        Parent?.ChildList.Remove(this);
        Parent?.OnChildrenChanged();
        Parent = null;
    }

    internal void Outdate()
    {
        if (_isOutdated) return;
        _isOutdated = true;
        Listener?.OnMoved();
        foreach (var child in ChildList) child.Outdate();
    }

    void TellParentChanged()
    {
        Listener?.OnParentChanged();
        foreach (var child in ChildList) child.TellParentChanged();
    }

    void Update()
    {
        _isOutdated = false;
        if (Parent is null)
        {
            (_position, _rotation, _scale) = (_localPosition, _localRotation, _localScale);
            return;
        }
        var (at, turn, scale) = (Parent.Position, Parent.Rotation, Parent.Scale);
        _scale = scale * _localScale;
        if (turn.IsIdentity)
        {
            _position = at + scale * _localPosition;
            _rotation = _localRotation;
            return;
        }
        _position = at + Vector3.Transform(scale * _localPosition, turn);
        _rotation = turn * _localRotation;
    }
}

interface ITransformListener
{
    void OnMoved();

    /// <summary>The object or one above it stands below another parent now.</summary>
    void OnParentChanged();
}
