namespace Drellix.Game.UI.Battle;

/// <summary>The card of a vehicle that can take over.</summary>
public sealed class SwappableButton : Component
{
    /// <summary>The least that is drawn of a vehicle that still lives.</summary>
    const float LeastShown = 0.025f;

    [Setting] Button _button;
    [Setting] Image _icon, _progress;
    [Setting] Bar _health;

    public void Setup(string? visual, Action trigger)
    {
        _icon.Icon = visual;
        _button.OnClick.Add(trigger);
    }

    /// <param name="healthPercent">0 to 1.</param>
    public void UpdateHealthInfo(float healthPercent)
    {
        _health.Value = healthPercent is > 0 and < LeastShown ? LeastShown : Math.Clamp(healthPercent, 0, 1);
        _button.Rect.Grey = healthPercent > 0 ? 0 : 1;
    }

    /// <param name="percent">Of the pause that is left.</param>
    public void Processing(float percent) => _progress.Shown = percent;
}
