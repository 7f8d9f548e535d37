using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>A figure of the vehicle now and after the step that is looked at.</summary>
public sealed class DataTuningInfo : Component
{
    [Setting] public TuningNodeType Type { get; private set; }
    [Setting("Shown when the value rises.")] UIRect _highlightObj;
    [Setting] RunningNumber _now;
    [Setting("Holds the next value.")] UIRect _rise;
    [Setting] TextWidget _next;

    public void Reset() => _now.Reset();

    /// <param name="newValue">0 when there is none.</param>
    public void ShowValue(float value, float newValue)
    {
        bool rises = (int)newValue > (int)value;
        _highlightObj.Object.SetActive(rises);
        _rise.Object.SetActive(rises);
        _now.Show((int)value);
        _next.Write((int)newValue);
    }
}
