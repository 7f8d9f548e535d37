namespace Drellix.Engine.Injection;

/// <summary>
/// Services by type, nested: project, scene, one for each scripted actor. What is not found here is looked up in the
/// containers around. Every binding is single: one instance, made when it is first asked for or at the start.
/// </summary>
public sealed class Container : IDisposable
{
    readonly Dictionary<Type, Binding> _byContract = [];
    readonly List<Binding> _bindings = [];
    bool _isStarted, _isDisposed;

    public Container(World world, string name, Container? parent = null, SceneObject? home = null)
    {
        (World, Name, Parent, Home) = (world, name, parent, home);
        Signals = new SignalBus(this);
    }

    public World World { get; }

    public string Name { get; }

    public Container? Parent { get; }

    /// <summary>The object whose container this is; components made by bindings get objects below it.</summary>
    public SceneObject? Home { get; }

    public SignalBus Signals { get; }

    /// <summary>Binds a class under its own type.</summary>
    public Binding Bind<T>() where T : class => Bind(typeof(T));

    public Binding Bind(Type type) => Add(type, container => container.Create(type)).Under(type);

    /// <summary>Binds a class under an interface or base only.</summary>
    public Binding Bind<TContract, T>() where T : class, TContract => Add(typeof(T), container => container.Create(typeof(T))).Under(typeof(TContract));

    /// <summary>Binds a class under its own type and all its interfaces; one instance serves them all.</summary>
    public Binding BindAll<T>() where T : class => BindAll(typeof(T));

    public Binding BindAll(Type type) => UnderAll(Add(type, container => container.Create(type)));

    /// <summary>Binds a given object under its concrete class.</summary>
    public Binding BindInstance(object instance) => Add(instance.GetType(), _ => instance).Under(instance.GetType());

    public Binding BindInstance<TContract>(TContract instance) where TContract : class => Add(instance.GetType(), _ => instance).Under(typeof(TContract));

    public Binding BindMethod<T>(Func<Container, T> make) where T : class => Add(typeof(T), container => make(container)).Under(typeof(T));

    /// <summary>Binds a component that gets a new object of its own.</summary>
    public Binding BindComponent<T>(string? name = null) where T : Component, new() => Component<T>(name).Under(typeof(T));

    public Binding BindComponentAll<T>() where T : Component, new() => UnderAll(Component<T>(null));

    public T Resolve<T>() where T : class => (T)Resolve(typeof(T));

    public object Resolve(Type type) => TryResolve(type) ?? throw new InvalidOperationException($"{type.Name} is bound nowhere (asked in {Name}).");

    public T? TryResolve<T>() where T : class => (T?)TryResolve(typeof(T));

    /// <summary>The instance of a type, or null when none is bound here or around.</summary>
    public object? TryResolve(Type type)
    {
        if (type == typeof(Container)) return this;
        if (type == typeof(SignalBus)) return Signals;
        if (type == typeof(World)) return World;
        return Find(type)?.Get() ?? World.PartOf(type);
    }

    public T Create<T>(params object[] extra) where T : class => (T)Create(typeof(T), extra);

    /// <summary>Makes an instance: constructor arguments are matched by type among the extra ones, else resolved; then its hooks run.</summary>
    public object Create(Type type, params object[] extra)
    {
        var plan = InjectionPlan.Of(type);
        object?[] left = [.. extra];
        var made = plan.Construct(this, left);
        plan.Inject(made, this, left);
        return made;
    }

    /// <summary>Fills an existing object, once in the life of a component.</summary>
    public void Inject(object target, params object[] extra)
    {
        if (target is Component component)
        {
            if (component.IsInjected) return;
            component.IsInjected = true;
        }
        var plan = InjectionPlan.Of(target.GetType());
        if (!plan.IsEmpty) plan.Inject(target, this, [.. extra]);
    }

    /// <summary>A container inside this one.</summary>
    public Container MakeChild(string name, SceneObject? home = null) => new(World, name, this, home);

    public void Install(IInstaller installer)
    {
        Inject(installer);
        installer.Install(this);
    }

    /// <summary>Makes what is bound at start; called once after all installers.</summary>
    public void MakeAtStart()
    {
        foreach (var binding in _bindings.ToArray())
            if (binding.IsAtStart) Guard.Run(binding, static each => each.Get());
    }

    /// <summary>Runs the start hooks of all that is bound with one, in binding order.</summary>
    public void Start()
    {
        if (_isStarted) return;
        _isStarted = true;
        foreach (var binding in _bindings.ToArray())
        {
            if (binding.Offers(typeof(IInitializable))) Guard.Run(binding, static each => ((IInitializable)each.Get()).Initialize());
            else if (binding.Offers(typeof(IDisposable))) Guard.Run(binding, static each => each.Get());
        }
    }

    public void Dispose()
    {
        if (_isDisposed) return;
        _isDisposed = true;
        for (int i = _bindings.Count - 1; i >= 0; i--)
            if (_bindings[i].IsMade && _bindings[i].Offers(typeof(IDisposable))) Guard.Run(_bindings[i], static each => ((IDisposable)each.Get()).Dispose());
        Signals.Close();
    }

    internal void Register(Type contract, Binding binding) => _byContract.TryAdd(contract, binding);

    Binding Component<T>(string? name) where T : Component, new() => Add(typeof(T), container =>
    {
        var parent = container.Home ?? World.Scenes.Survivors.Root;
        var home = new SceneObject(name ?? typeof(T).Name, parent.Transform);
        var component = new T();
        home.Attach(component);
        container.Inject(component);
        if (home.IsActive)
        {
            component.Create();
            component.SwitchOn();
        }
        return component;
    });

    static Binding UnderAll(Binding binding)
    {
        binding.Under(binding.Type);
        foreach (var contract in binding.Type.GetInterfaces()) binding.Under(contract);
        return binding;
    }

    Binding Add(Type type, Func<Container, object> make)
    {
        var binding = new Binding(this, type, make);
        _bindings.Add(binding);
        return binding;
    }

    Binding? Find(Type type)
    {
        for (var at = this; at is not null; at = at.Parent)
            if (at._byContract.TryGetValue(type, out var binding)) return binding;
        return null;
    }
}
