namespace Drellix.Game.UI.Garage;

/// <summary>What tuning does for the vehicle: damage, health and defence.</summary>
public sealed class TuningInfo : Component
{
    DataTuningInfo[] Infos => field ??= [.. Object.GetAllBelow<DataTuningInfo>(withInactive: true)];

    /// <summary>Another vehicle comes: its values don't run.</summary>
    public void Reset()
    {
        foreach (var info in Infos) info.Reset();
    }

    public void ShowValueWithType(TuningNodeType type, float value, float newValue) => Array.Find(Infos, info => info.Type == type)?.ShowValue(value, newValue);
}
