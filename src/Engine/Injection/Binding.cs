namespace Drellix.Engine.Injection;

/// <summary>How one instance comes about and under which types it can be asked for.</summary>
public sealed class Binding
{
    readonly Container _container;
    readonly Func<Container, object> _make;
    readonly List<Type> _contracts = [];
    Action<object>? _onMade;
    object? _instance;
    bool _isMaking;

    internal Binding(Container container, Type type, Func<Container, object> make)
    {
        (_container, _make, Type) = (container, make, type);
    }

    /// <summary>The concrete class.</summary>
    public Type Type { get; }

    internal bool IsAtStart { get; private set; }

    internal bool IsMade => _instance is not null;

    internal bool Offers(Type contract) => _contracts.Contains(contract);

    /// <summary>Makes the instance when the container finishes installing, whether or not anything asks for it.</summary>
    public Binding AtStart()
    {
        IsAtStart = true;
        return this;
    }

    /// <summary>Called once, right after the instance was made; it may fire on the container's bus.</summary>
    public Binding WhenMade(Action<object> call)
    {
        _onMade += call;
        return this;
    }

    internal Binding Under(Type contract)
    {
        _contracts.Add(contract);
        _container.Register(contract, this);
        return this;
    }

    internal object Get()
    {
        if (_instance is not null) return _instance;
        if (_isMaking) throw new InvalidOperationException($"{Type.Name} needs itself, directly or through others.");
        _isMaking = true;
        try
        {
            _instance = _make(_container);
        }
        finally
        {
            _isMaking = false;
        }
        _onMade?.Invoke(_instance);
        return _instance;
    }
}
