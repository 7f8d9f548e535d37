namespace Drellix.Game.UI.Garage;

/// <summary>An option with its value. In the panel that locks options a tap locks it.</summary>
public sealed class StatInfoView : Component
{
    const string MaxColour = "FEC833", RangeColour = "8D8D8D", UnavailableColour = "626363";

    /// <summary>The same gold, and the same grey, on the light face of a key that is pressed.</summary>
    const string MaxOnLight = "B06A00", RangeOnLight = "6E6A60";

    [Setting("A tap locks it.")] bool _canClick;
    [Setting("Shown while it is locked.")] UIRect _iconLock;
    [Setting("Shown while it is not; may be missing.")] UIRect? _iconOpen;
    [Setting("May be missing where nothing can be locked.")] Button? _button;
    [Setting] Image _iconStat;
    [Setting] TextWidget _textStatName;
    [Setting] TextWidget _textValue;

    [Inject] readonly SignalBus _signalBus;

    readonly LockOptionSignal _lockOptionSignal = new();

    int _index;
    bool _isLock, _isUnavailable;
    string _value = "";

    /// <summary>Only the value.</summary>
    public void ShowInfo(string? icon, string nameView, string value, UnitType type, bool isLock, bool isMax)
    {
        Object.Show();
        _iconStat.Icon = icon;
        _textStatName.Text = LocalizationManager.GetTranslation(nameView);
        string shown = UIServices.GetUnitValueAsString(value, type) + (isLock ? "<sprite=0>" : "");
        _textValue.Text = isMax ? Tint(shown, MaxColour) : shown;
    }

    /// <summary>The value with the range of its rolls, and whether the next roll changes it.</summary>
    public void ShowInfoInLockOption(
        int index, string? icon, string nameView, string value, string minValue, string maxValue, UnitType type, bool isLock, bool isUnavailable, bool isMax)
    {
        Object.Show();
        (_index, _isLock, _isUnavailable) = (index, isLock || index < 0, isUnavailable);
        _iconStat.Icon = icon;
        string name = LocalizationManager.GetTranslation(nameView), shown = UIServices.GetUnitValueAsString(isUnavailable ? "0" : value, type);
        if (isMax) shown = Tint(shown, MaxColour);
        if (minValue.Length > 0)
            shown += Tint($" ({UIServices.GetUnitMinMaxValueAsString(minValue, type)}-{UIServices.GetUnitMinMaxValueAsString(maxValue, type)})", RangeColour);
        _textStatName.Text = isUnavailable ? Tint(name, UnavailableColour) : name;
        _value = isUnavailable ? Tint(shown, UnavailableColour) : shown;
        ShowLock();
    }

    protected override void OnCreated()
    {
        _lockOptionSignal.cancelAction = CancelLock;
        if (_canClick) _button?.OnClick.Add(OnClick);
    }

    void OnClick()
    {
        // The record keeps no lock on an option that sleeps, so the player would pay for nothing.
        if (_index < 0 || _isUnavailable)
        {
            ToastManager.Say(ScriptLocalization.this_item_cant_unlock);
            return;
        }
        _isLock = !_isLock;
        (_lockOptionSignal.index, _lockOptionSignal.isLock) = (_index, _isLock);
        ShowLock();
        _signalBus.Fire(_lockOptionSignal);
    }

    /// <summary>The player keeps the lock after all.</summary>
    void CancelLock()
    {
        _isLock = true;
        ShowLock();
    }

    void ShowLock()
    {
        _iconLock.Object.SetActive(_isLock);
        _iconOpen?.Object.SetActive(!_isLock);
        bool isLight = _canClick && _isLock;
        _button?.Chosen = isLight;
        _textValue.Text = isLight
            ? _value.Replace(MaxColour, MaxOnLight, StringComparison.Ordinal).Replace(RangeColour, RangeOnLight, StringComparison.Ordinal)
            : _value;
    }

    static string Tint(string text, string colour) => $"<color=#{colour}>{text}</color>";
}
