namespace Drellix.Engine.Scenes;

/// <summary>
/// Behaviour or looks attached to a scene object. Override the hooks you need; only those are called. What a component
/// starts or subscribes to is handed to <see cref="Own"/> and ends with it.
/// </summary>
public abstract partial class Component
{
    Bag _life;
    CancellationTokenSource? _lifeSource;
    bool _enabled = true, _hasEnded;

    protected Component() => Kind = ComponentKind.Of(GetType());

    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    public World World => Object.World;

    public Container Container => Object.Container;

    /// <summary>The component's own switch. Hooks run only while the object is active too.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value) return;
            _enabled = value;
            if (Object is not null) Object.OnComponentSwitched(this);
        }
    }

    /// <summary>True between the enabled and the disabled hook.</summary>
    public bool IsOn { get; private set; }

    /// <summary>Frame in which it was switched on last.</summary>
    internal long OnSince { get; private set; }

    /// <summary>A pause holds it up. Screens go on with all that they show, also those that open during the pause.</summary>
    internal bool IsOnField
    {
        get
        {
            for (var each = Transform; each is not null; each = each.Parent)
                if (each is UIRect) return false;
            return true;
        }
    }

    /// <summary>Fires when the component is destroyed.</summary>
    public CancellationToken LifeToken
    {
        get
        {
            if (_lifeSource is null)
            {
                _lifeSource = new CancellationTokenSource();
                if (IsGone) _lifeSource.Cancel();
            }
            return _lifeSource.Token;
        }
    }

    internal ComponentKind Kind { get; }

    internal bool IsGone { get; private set; }

    internal bool IsInjected { get; set; }

    internal bool IsCreated { get; private set; }

    internal bool IsStarted { get; private set; }

    internal HookSlots Slots;

    internal int RoutineCount;

    /// <summary>Numbers the times between switching on and off.</summary>
    internal int Spell = 1;

    /// <summary>Ends the thing when this component is destroyed, at once if it already is.</summary>
    public void Own(IDisposable thing) => _life.Add(thing);

    /// <summary>Hears a signal for as long as the component lives, also through a handler that captures variables.</summary>
    public void Listen<TSignal>(Action<TSignal> handler) where TSignal : class => Container.Signals.Subscribe(handler, this, whileOn: false);

    public void Listen<TSignal>(Action handler) where TSignal : class => Container.Signals.Subscribe<TSignal>(handler, this, whileOn: false);

    /// <summary>
    /// Hears a signal only while the component is on. Call it in <see cref="OnCreated"/> and it holds for each time; called later,
    /// it ends when the component is switched off or hidden.
    /// </summary>
    public void ListenWhileOn<TSignal>(Action<TSignal> handler) where TSignal : class => Container.Signals.Subscribe(handler, this, whileOn: true);

    public void ListenWhileOn<TSignal>(Action handler) where TSignal : class => Container.Signals.Subscribe<TSignal>(handler, this, whileOn: true);

    /// <summary>Runs a flow that waits, at once up to its first wait. It ends with its object's activity.</summary>
    public Routine StartRoutine(IEnumerator<Wait> steps) => World.Routines.Start(this, steps);

    /// <summary>
    /// A routine to keep in a field: each <see cref="Routine.Start"/> runs it from its beginning and leaves no garbage. For what
    /// happens all the time in a battle, such as a volley.
    /// </summary>
    public Routine PrepareRoutine(IEnumerable<Wait> steps) => new(World, this, steps);

    /// <summary>
    /// Does something after a wait, unless the component is switched off or hidden before. It leaves no garbage when the work is
    /// kept in a field.
    /// </summary>
    public void Later(in Wait wait, Action work) => LaterWork.Begin(this, wait, work);

    public void StopRoutines() => World.Routines.StopAll(this);

    public T? Get<T>() where T : class => Object.Get<T>();

    /// <summary>Removes this component alone; the object stays.</summary>
    public void Destroy() => Object.Destroy(this);

    /// <summary>Once, at the first activation in the scene, inside the call that activates.</summary>
    protected internal virtual void OnCreated()
    {
    }

    protected internal virtual void OnEnabled()
    {
    }

    protected internal virtual void OnDisabled()
    {
    }

    /// <summary>Once, just before the first step or frame.</summary>
    protected internal virtual void OnStarted()
    {
    }

    /// <summary>Each physics step.</summary>
    protected internal virtual void OnStep()
    {
    }

    protected internal virtual void OnFrame()
    {
    }

    /// <summary>Each frame, after all other work of the frame.</summary>
    protected internal virtual void OnLate()
    {
    }

    /// <summary>At the end of the frame in which the component was destroyed.</summary>
    protected internal virtual void OnDestroyed()
    {
    }

    protected internal virtual void OnPaused(bool isPaused)
    {
    }

    protected internal virtual void OnFocus(bool hasFocus)
    {
    }

    protected internal virtual void OnQuit()
    {
    }

    /// <summary>After content filled the settings and before they are checked: derive, clamp, collect.</summary>
    protected internal virtual void OnFilled()
    {
    }

    protected internal virtual void OnLayerChanged()
    {
    }

    internal void Create()
    {
        if (IsCreated || IsGone) return;
        IsCreated = true;
        Guard.Run(this, static component => component.OnCreated());
    }

    internal void SwitchOn()
    {
        if (IsOn || IsGone || !_enabled || !Object.IsActive) return;
        IsOn = true;
        OnSince = World.Time.Frame;
        World.Hooks.Add(this);
        if (Kind.Has(Hook.Enabled)) Guard.Run(this, static component => component.OnEnabled());
    }

    internal void SwitchOff()
    {
        if (!IsOn) return;
        IsOn = false;
        Spell++;
        World.Hooks.Remove(this);
        if (Kind.Has(Hook.Disabled)) Guard.Run(this, static component => component.OnDisabled());
    }

    /// <summary>What came to the field just before a pause starts after it, as if there had been none.</summary>
    internal bool MayStart(GameTime time) => IsStarted || !time.IsStill || !IsOnField;

    internal void Start()
    {
        if (IsStarted) return;
        IsStarted = true;
        if (Kind.Has(Hook.Started)) Guard.Run(this, static component => component.OnStarted());
    }

    /// <summary>From now on the component reads as missing; its last hooks follow at the end of the frame.</summary>
    internal virtual void MarkGone()
    {
        IsGone = true;
    }

    /// <summary>Once, though a scene may end in the frame in which the component was destroyed.</summary>
    internal void End()
    {
        if (_hasEnded) return;
        _hasEnded = true;
        IsGone = true;
        SwitchOff();
        StopRoutines();
        if (IsCreated) Guard.Run(this, static component => component.OnDestroyed());
        _lifeSource?.Cancel();
        _life.Close();
    }

    public override string ToString() => $"{GetType().Name} of \"{Object?.Name}\"";
}
