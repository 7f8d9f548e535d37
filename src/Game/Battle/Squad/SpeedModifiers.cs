namespace Drellix.Game.Battle.Squad;

/// <summary>What slows the squad down and speeds it up: one factor for each class that does so, with a count of those who hold it.</summary>
public sealed class SpeedModifiers
{
    const float FastestScale = 3;

    readonly Dictionary<Type, (int Count, float Value)> _bySource = [];

    public float Scale { get; private set; } = 1;

    public void Clear()
    {
        _bySource.Clear();
        Scale = 1;
    }

    public void Change(PlayerSpeedChangedSignal signal)
    {
        bool isKnown = _bySource.TryGetValue(signal.classType, out var known);
        if (signal.plus) _bySource[signal.classType] = (known.Count + 1, signal.valuePercent);
        else if (isKnown && known.Count > 1) _bySource[signal.classType] = known with { Count = known.Count - 1 };
        else if (MathF.Abs(signal.valuePercent - 1) < 0.01f) _bySource.Remove(signal.classType);
        float sum = 1;
        foreach (var (_, value) in _bySource.Values) sum += value - 1;
        Scale = Math.Clamp(sum, 0, FastestScale);
    }
}

public sealed class PlayerSpeedChangedSignal
{
    /// <summary>Who changes it.</summary>
    public Type classType = null!;

    /// <summary>A factor; 1 where it ends.</summary>
    public float valuePercent;

    public bool plus;
}
