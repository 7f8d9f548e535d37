using System.Collections.Concurrent;
using Drellix.Engine.Content.Building;
using Drellix.Engine.Content.Reading;
using Drellix.Engine.Content.Trees;

namespace Drellix.Engine.Content;

/// <summary>
/// All content of one world, by name: templates, views and scenes, sounds, motions, styles and catalogues. Each is read when
/// it is first asked for. A template is a sleeping object: its settings can be read, <see cref="Make(SceneObject, Transform?, Container?)"/> copies it.
/// </summary>
public sealed class ContentLibrary : ISceneSource
{
    sealed record Known(SceneObject Pattern, SceneObject Shown);

    /// <summary>What is made by reflection is compiled at its second use, what is copied at its ninth.</summary>
    const int Rehearsals = 4;

    readonly ConcurrentDictionary<string, ObjectPlan?> _plans = new();
    readonly Dictionary<string, Known> _templates = [];
    readonly Dictionary<SceneObject, Known> _byShown = [];
    readonly Dictionary<(Type, string), object?> _things = [];
    readonly HashSet<object> _shared = new(ReferenceEqualityComparer.Instance);
    readonly Queue<TreeCopy> _unfinished = [];
    readonly Stack<TreeCopy> _spareCopies = [];
    int _depth;

    public ContentLibrary(World world, ContentIndex index, ClassRegistry classes)
    {
        (World, Index, Classes) = (world, index, classes);
        world.Texts.Fill(index.Terms());
        Faults.Heard = fault => world.Log.Write(LogLevel.Error, fault.ToString());
        foreach (var fault in index.Faults.All) Faults.Add(fault);
        Expander = new Expander(index, classes, Faults);
        Values = new ValueReader(Palette);
        ReadPalette();
    }

    public World World { get; }

    /// <summary>Where the files are; empty for content that comes from texts.</summary>
    public string Folder => Index.Folder ?? "";

    public ContentIndex Index { get; }

    public ClassRegistry Classes { get; }

    public Palette Palette { get; } = new();

    internal IEnumerable<AssetLocation> Places => Index.Entries.Select(entry => new AssetLocation(entry.Name));

    internal FaultList Faults { get; } = new();

    /// <summary>Where keys of rows are looked up; only the check of the content has them.</summary>
    internal TableKeys? Tables { get; set; }

    internal Expander Expander { get; }

    internal ValueReader Values { get; }

    public bool Has(string template) => Index.Has(Entry.Tree, template);

    public bool HasScene(string name) => Index.Find(Entry.Tree, name)?.Element.Name == "Scene";

    /// <summary>The sleeping original of a template, to read its settings and to hand to <see cref="Make(SceneObject, Transform?, Container?)"/>;
    /// null, with a line in the log, when there is none.</summary>
    public SceneObject? Template(string name) => Template(name, null);

    /// <summary>A new object from a template, placed below a parent or among the top objects of the active scene.</summary>
    public SceneObject? Make(string template, Transform? parent = null, Container? container = null) =>
        Template(template) is { } found ? Make(found, parent, container) : null;

    /// <summary>Copies a template or a live object: built asleep, injected, then switched on below its parent.</summary>
    public SceneObject Make(SceneObject template, Transform? parent = null, Container? container = null)
    {
        var made = Copy(template);
        Open(made, parent, container, keepWorld: false);
        return made;
    }

    /// <summary>The same at a place in the world; the created and enabled hooks see it there.</summary>
    public SceneObject Make(SceneObject template, Vector3 position, Quaternion rotation, Transform? parent = null, Container? container = null)
    {
        var made = Copy(template);
        made.Transform.PlaceLocal(position, rotation);
        Open(made, parent, container, keepWorld: true);
        return made;
    }

    /// <summary>A sleeping copy that is not injected yet.</summary>
    internal SceneObject Copy(SceneObject template)
    {
        if (!_spareCopies.TryPop(out var copy)) copy = new TreeCopy(this);
        var made = copy.Begin(_byShown.TryGetValue(template, out var known) ? known.Pattern : template);
        copy.Fill();
        copy.Finish();
        copy.Clear();
        _spareCopies.Push(copy);
        return made;
    }

    /// <summary>A sound, playlist, style, catalogue or any other plain thing by its class and name; null when there is none.</summary>
    public T? Get<T>(string name) where T : class => Find(typeof(T), name) as T;

    /// <summary>All things of a class.</summary>
    public IEnumerable<T> All<T>() where T : class
    {
        foreach (var entry in Index.Entries.ToArray())
            if (!entry.IsTree && Classes.Find(entry.Kind, typeof(T)) is not null && Get<T>(entry.Name) is { } thing) yield return thing;
    }

    /// <summary>Reads a template or scene on another thread; making it then takes a fraction of the time.</summary>
    public Task Prepare(string name, CancellationToken token) => Workers.Run(() => PlanOf(name), token);

    /// <summary>
    /// The same, and makes the template there a few times in a world of its own: the code that copies its classes is compiled
    /// then, which would take longer than a frame.
    /// </summary>
    public Task Rehearse(string name, CancellationToken token) => Workers.Run(() =>
    {
        PlanOf(name);
        using var trial = new World();
        var content = trial.UseContent(Index, Classes);
        if (content.Template(name) is not { } template) return;
        for (int i = 0; i < Rehearsals; i++) content.Copy(template);
    }, token);

    SceneObject ISceneSource.Build(string scene)
    {
        var plan = PlanOf(scene) ?? throw new InvalidOperationException($"Scene \"{scene}\" cannot be read.");
        var builder = new TreeBuilder(this);
        _plans.TryRemove(scene, out _);
        var root = builder.Build(plan);
        Together(builder.Fill);
        foreach (var component in root.GetAllBelow<Component>(withInactive: true)) Guard.Run(component, static each => each.OnFilled());
        builder.Check(static component => component);
        return root;
    }

    internal SceneObject? Template(string name, Spot? asked)
    {
        if (_templates.TryGetValue(name, out var known)) return known.Shown;
        if (!Has(name))
        {
            if (asked is not null) Expect(Entry.Tree, name, asked);
            else Log.Error($"There is no template \"{name}\".");
            return null;
        }
        if (PlanOf(name) is not { } plan) return null;

        // Templates may name each other: all objects stand, and are known, before the first value is read.
        var builder = new TreeBuilder(this);
        var copy = new TreeCopy(this);
        var pattern = builder.Build(plan);
        var template = new Known(pattern, copy.Begin(pattern));
        _templates.Add(name, template);
        _byShown.Add(template.Shown, template);
        _plans.TryRemove(name, out _);
        Together(() =>
        {
            builder.Fill();
            copy.Fill();
            _unfinished.Enqueue(copy);
        });
        builder.Check(copy.CopyOf);
        return template.Shown;
    }

    internal object? Find(Type type, string name)
    {
        if (_things.TryGetValue((type, name), out var known)) return known;
        object? thing = null;
        foreach (var kind in Classes.All(type))
            if (Index.Find(ClassRegistry.NameOf(kind), name) is { } entry && Expander.ReadCatalogue(entry, kind) is { } plan)
            {
                var builder = new TreeBuilder(this);
                thing = builder.Make(plan);
                builder.Check(static component => component);
                break;
            }
        if (thing is not null) _shared.Add(thing);
        return _things[(type, name)] = thing;
    }

    /// <summary>Reports a name that nobody made, unless it is on the list of what is still to make.</summary>
    internal void Expect(string kind, string name, Spot spot)
    {
        if (kind == DrawnPictures.Kind)
        {
            if (DrawnPictures.Has(name)) return;
            kind = nameof(Icon);
        }
        if (kind == "Term" ? World.Texts.Has(name) || World.Texts.IsEmpty : Index.Has(kind, name)) return;
        Faults.AddMissing(Index, spot, kind, name);
    }

    /// <summary>Reports a key without a row.</summary>
    internal void ExpectRow(string tables, int key, Spot spot)
    {
        if (Tables?.Have(tables, key) == false) Faults.Add(spot, $"there is no row {key} in {tables.Replace(", ", " or ")}.");
    }

    /// <summary>True for things of catalogues, which copies share.</summary>
    internal bool IsShared(object thing) => _shared.Contains(thing);

    internal Transform MakeRect() =>
        Classes.Find("UIRect", typeof(Transform)) is { } type ? (Transform)Activator.CreateInstance(type, nonPublic: true)! : new Transform();

    void Open(SceneObject made, Transform? parent, Container? container, bool keepWorld)
    {
        parent ??= World.Scenes.Active.Root.Transform;
        Injection.Assembly.Inject(made, container ?? parent.Object.Container);
        made.Transform.SetParent(parent, keepWorld);
        Injection.Assembly.Start(made);
    }

    /// <summary>Filling one template may read others. Their fix-ups may look at each other, so they wait until all are filled.</summary>
    void Together(Action fill)
    {
        _depth++;
        try
        {
            fill();
        }
        finally
        {
            _depth--;
        }
        while (_depth == 0 && _unfinished.TryDequeue(out var copy)) copy.Finish();
    }

    // Plans are kept only from the preparation of a scene to its building; they are larger than what they make.
    ObjectPlan? PlanOf(string name) => _plans.GetOrAdd(name, each => Index.Find(Entry.Tree, each) is { } entry ? Expander.ReadTree(entry) : null);

    void ReadPalette()
    {
        foreach (var theme in Index.Entries.Where(entry => entry.Kind == "Theme"))
        {
            var colours = theme.Element.Children.Find(child => child.Name == "colours");
            string list = colours?.Text ?? theme.Element["colours"] ?? "";
            foreach (var part in list.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            {
                var pair = part.Split('=', StringSplitOptions.TrimEntries);
                int line = colours?.Line ?? theme.Element.Line;
                if (pair.Length != 2 || !Colour.TryParseHex(pair[1], out var colour))
                {
                    Faults.Add(new Fault(theme.Element.File, line, $"\"{part}\" is no colour."));
                    continue;
                }
                if (Palette.Colours.TryGetValue(pair[0], out var other) && other != colour)
                    Faults.Add(new Fault(theme.Element.File, line, $"the colour {pair[0]} has another value already."));
                Palette.Set(pair[0], colour);
            }
        }
    }
}
