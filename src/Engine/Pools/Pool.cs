namespace Drellix.Engine.Pools;

/// <summary>
/// Keeps objects for reuse, by template. An object is injected and created once in its life; what changes at each take
/// belongs in the enabled hook, which sees the final place. Idle objects stand below the pool's own object.
/// </summary>
[Order(-1000)]
public sealed class Pool : Component
{
    [Setting("How many of each template are made before the first frame.")] Dictionary<SceneObject, int>? _preload;

    readonly Dictionary<SceneObject, PoolShelf> _byTemplate = [];
    readonly Dictionary<string, PoolShelf> _byName = [];
    readonly List<(SceneObject Object, int Generation, double Due)> _waiting = [];
    readonly List<(SceneObject Object, int Generation, IOneShot Effect)> _effects = [];

    /// <summary>Makes a template known by name and keeps at least so many idle ones.</summary>
    public void Preload(SceneObject template, int count)
    {
        var shelf = ShelfOf(template);
        while (shelf.Idle.Count < count) shelf.Idle.Push(Make(shelf));
    }

    /// <summary>True when a template of this name was preloaded or taken before.</summary>
    public bool Knows(string template) => _byName.ContainsKey(template);

    public bool HasOut(SceneObject thing) => thing.PoolPlace is { IsOut: true } place && place.Pool == this;

    public bool HasMade(SceneObject thing) => thing.PoolPlace?.Pool == this;

    /// <summary>What a thing of this pool was copied from.</summary>
    public SceneObject? TemplateOf(SceneObject thing) => HasMade(thing) ? thing.PoolPlace!.Shelf.Template : null;

    /// <summary>Hands out an object: placed first, then switched on. Without a parent it stands below the pool.</summary>
    /// <param name="template">A template or a live object, which gets a store of its own.</param>
    public SceneObject Take(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null, float? scale = null) =>
        Take(ShelfOf(template), position, rotation, parent, scale);

    public SceneObject Take(SceneObject template, Vector3 position, Transform? parent = null) => Take(template, position, Quaternion.Identity, parent);

    /// <summary>By the name of a template that the pool knows; any other name is an error.</summary>
    public SceneObject Take(string template, Vector3 position, Quaternion rotation, Transform? parent = null, float? scale = null) =>
        Take(ShelfOf(template), position, rotation, parent, scale);

    public SceneObject Take(string template, Vector3 position, Transform? parent = null) => Take(template, position, Quaternion.Identity, parent);

    /// <summary>By a component of the template; gives the same component of the object taken.</summary>
    public T Take<T>(T template, Vector3 position, Quaternion rotation, Transform? parent = null) where T : Component =>
        (T)Take(template.Object, position, rotation, parent).Get(template.GetType())!;

    public T Take<T>(T template, Vector3 position, Transform? parent = null) where T : Component => Take(template, position, Quaternion.Identity, parent);

    /// <summary>Like a take, but the object returns by itself when its effect is over.</summary>
    public SceneObject TakeEffect(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null, float? scale = null) =>
        Watch(Take(ShelfOf(template), position, rotation, parent, scale));

    public SceneObject TakeEffect(string template, Vector3 position, Quaternion rotation, Transform? parent = null, float? scale = null) =>
        Watch(Take(ShelfOf(template), position, rotation, parent, scale));

    /// <summary>
    /// Takes an object back and switches it off. A second return does nothing; one that the pool never had is refused unless
    /// asked otherwise.
    /// </summary>
    public void Return(SceneObject thing, Foreign foreign = Foreign.Refuse)
    {
        if (thing.IsGone) return;
        if (thing.PoolPlace is not { } place || place.Pool != this)
        {
            if (foreign == Foreign.Destroy) thing.Destroy();
            else if (foreign == Foreign.Deactivate) thing.SetActive(false);
            else Log.Error($"\"{Object.Name}\" did not hand out \"{thing.Path}\".");
            return;
        }
        if (place.IsOut) PutBack(thing, place, Transform, keepWorld: false);
    }

    /// <summary>Takes an object back but leaves it, switched off, below another parent.</summary>
    public void ReturnUnder(SceneObject thing, Transform parent, bool keepWorld = true)
    {
        if (HasOut(thing) && !thing.IsGone) PutBack(thing, thing.PoolPlace!, parent, keepWorld);
        else Return(thing);
    }

    /// <summary>Scaled time. If the object returns earlier, its next life is not touched.</summary>
    public void ReturnAfter(SceneObject thing, float seconds)
    {
        if (seconds <= 0) Return(thing);
        else _waiting.Add((thing, thing.Generation, World.Time.ExactNow + seconds));
    }

    /// <summary>Takes in an object that was made elsewhere, as if it had been handed out as a copy of the template of its name.</summary>
    public void Adopt(SceneObject thing)
    {
        if (!_byName.TryGetValue(thing.Name, out var shelf)) shelf = ShelfOf(World.Content.Has(thing.Name) ? World.Content.Template(thing.Name)! : thing);
        thing.PoolPlace = new PoolPlace(this, shelf) { IsOut = true, WasOut = true, Generation = thing.Generation };
    }

    /// <summary>Forgets all returns that wait for their time or for the end of an effect.</summary>
    public void StopWaiting()
    {
        _waiting.Clear();
        _effects.Clear();
    }

    protected internal override void OnCreated()
    {
        World.Pools.Add(this);
        foreach (var (template, count) in _preload ?? []) Preload(template, count);
    }

    protected internal override void OnFrame()
    {
        double now = World.Time.ExactNow;
        for (int i = _waiting.Count - 1; i >= 0; i--)
        {
            var (thing, generation, due) = _waiting[i];
            if (due > now) continue;
            _waiting.RemoveAt(i);
            if (thing.Generation == generation) Return(thing);
        }
        for (int i = _effects.Count - 1; i >= 0; i--)
        {
            var (thing, generation, effect) = _effects[i];
            bool isOurs = thing.Generation == generation && HasOut(thing) && !thing.IsGone;
            if (isOurs && !effect.IsOver) continue;
            _effects.RemoveAt(i);
            if (isOurs) Return(thing);
        }
    }

    protected internal override void OnDestroyed() => World.Pools.Remove(this);

    SceneObject Take(PoolShelf shelf, Vector3 position, Quaternion rotation, Transform? parent, float? scale)
    {
        SceneObject? thing = null;
        while (thing is null && shelf.Idle.TryPop(out var idle))
            if (!idle.IsGone) thing = idle;
        thing ??= Make(shelf);

        var place = thing.PoolPlace!;
        place.IsOut = true;
        place.Generation++;
        thing.Transform.SetParent(parent ?? Transform, keepWorld: false);
        thing.Transform.Place(position, rotation);
        if (scale is { } size) thing.Transform.LocalScale = new Vector3(size);
        thing.SetActive(true);
        if (!place.WasOut)
        {
            place.WasOut = true;
            Injection.Assembly.Start(thing);
        }
        return thing;
    }

    SceneObject Watch(SceneObject thing)
    {
        if (thing.Get<IOneShot>() is { } effect) _effects.Add((thing, thing.Generation, effect));
        return thing;
    }

    void PutBack(SceneObject thing, PoolPlace place, Transform parent, bool keepWorld)
    {
        // Marked first: its own disabled hooks may return it once more.
        place.IsOut = false;
        thing.SetActive(false);
        if (!parent.Object.IsGone) thing.Transform.SetParent(parent, keepWorld);
        place.Shelf.Idle.Push(thing);
    }

    SceneObject Make(PoolShelf shelf)
    {
        var made = World.Content.Copy(shelf.Template);
        made.Name = $"{shelf.Template.Name} {++shelf.Made}";
        made.PoolPlace = new PoolPlace(this, shelf);
        made.SetActive(false);
        Injection.Assembly.Inject(made, Container);
        made.Transform.SetParent(Transform, keepWorld: false);
        return made;
    }

    PoolShelf ShelfOf(SceneObject template)
    {
        if (_byTemplate.TryGetValue(template, out var shelf)) return shelf;
        _byTemplate.Add(template, shelf = new PoolShelf(template));
        _byName.TryAdd(template.Name, shelf);
        return shelf;
    }

    PoolShelf ShelfOf(string template) => _byName.TryGetValue(template, out var shelf) ? shelf
        : throw new KeyNotFoundException($"\"{Object.Name}\" knows no template \"{template}\".");
}
