using Drellix.Game.UI.Home.Widgets;

namespace Drellix.Game.UI.Garage.Tuning;

/// <summary>A figure of the vehicle now and after the step that is looked at.</summary>
public sealed class DataTuningInfo : Component
{
    [Setting] TuningNodeType _type;
    [Setting("Shown when the value rises.")] UIRect _highlightObj = null!;
    [Setting] RunningNumber _now = null!;
    [Setting("Holds the next value.")] UIRect _rise = null!;
    [Setting] TextWidget _next = null!;

    public TuningNodeType Type => _type;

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
