/*
 * Draws one need as icon, name and "owned/required", for derived views that find these values in
 * UpdateUI and pass them to Show.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Something that is needed, with how much of it there is.</summary>
public abstract class RequirementInfoView<T> : AEnhanceItemView<T>
{
    const string MetIcon = "check", MissingIcon = "close";

    [Setting] Image _icon;
    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _amountStatusTMP;
    [Setting("Says whether it is met; its style has a look for that.")] Image? _sign;
    [Setting("Name of the colour of an amount that suffices.")] string _enoughColor = "good";
    [Setting("Name of the colour of an amount that doesn't.")] string _notEnoughColor = "bad";

    /// <param name="icon">None keeps the one that it has.</param>
    protected void Show(string? icon, string? name, int owned, int required)
    {
        // Having just enough counts: 5 of 5 is good with a check, 3 of 5 is bad with a cross.
        bool isMet = owned >= required;
        if (icon is not null) _icon.Icon = icon;
        _nameTMP.Text = name ?? "";
        _amountStatusTMP.Text = $"<color={(isMet ? _enoughColor : _notEnoughColor)}>{UIServices.ConvertCurrency(owned, false)}</color>/{required}";
        // The sign is optional, so it comes last and the rest is drawn without it.
        if (_sign is null) return;
        _sign.Icon = isMet ? MetIcon : MissingIcon;
        _sign.Chosen = isMet;
    }
}
