namespace Drellix.Engine.UI.Widgets;

/// <summary>Shows a value between two others.</summary>
public abstract class RangeWidget : Widget
{
    float _value;

    [Setting("Value at the left end.")] public float Min { get; set; }

    [Setting("Value at the right end.")] public float Max { get; set; } = 1;

    /// <summary>Kept between the ends. A change tells the listeners, whoever makes it.</summary>
    [Setting("Value that it shows.")]
    public float Value
    {
        get => Math.Clamp(_value, Math.Min(Min, Max), Math.Max(Min, Max));
        set
        {
            float before = Value;
            _value = Adjust(value);
            if (Value != before) OnChange.Run();
        }
    }

    [Setting("What happens after a change.")] public Calls OnChange { get; private set; } = new();

    /// <summary>From 0 to 1.</summary>
    public float Share => ShareOf(Value);

    protected float ShareOf(float value) => Max == Min ? 0 : Math.Clamp((value - Min) / (Max - Min), 0, 1);

    protected virtual float Adjust(float value) => value;
}
