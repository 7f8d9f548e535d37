/*
 * Fills one row that compares two values of an option, given as text, and animates the new one.
 * ShowInfo comes first: it sets texts, sign and colours and keeps _isMax and _isHigher, which
 * ShowFX reads later. HideFX shrinks the new value to nothing, and ShowFX lets it grow from there.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>An option before and after a roll. Colour and sign tell how it went.</summary>
public sealed class ChangeOptionView : Component
{
    /// <summary>
    /// These are also indices into _sprites, so the signs must stand in this order and number at
    /// least three.
    /// </summary>
    const int Same = 0, Lower = 1, Higher = 2;

    /// <summary>Seconds.</summary>
    const float PopTime = 0.25f;

    [Setting] Image _iconStat;
    [Setting] Image _iconCompare;
    [Setting("Signs for the same, a lower and a higher value.", Names = "Icon")] string[] _sprites = [];
    [Setting] Paint _colorGreen = Colour.White;
    [Setting] Paint _colorRed = Colour.White;
    [Setting] Paint _colorWhite = Colour.White;
    [Setting("Of the best value there is.")] Paint _colorMax = Colour.White;
    [Setting] TextWidget _textStatName;
    [Setting] TextWidget _textCurrentValue;
    [Setting] TextWidget _textNewValue;
    [Setting("Frames the best value there is.")] UIRect _fxMax;
    [Setting("Flies up where a value has risen.")] Sparks _fxUpgrade;

    bool _isMax, _isHigher;

    public void ShowInfo(string? icon, string nameView, string previousValue, string newValue, UnitType type, bool isMax)
    {
        int compared = CheckCompare(previousValue, newValue);
        _isMax = isMax;
        _isHigher = compared == Higher;
        _iconStat.Icon = icon;
        _textStatName.Text = LocalizationManager.GetTranslation(nameView);
        _textCurrentValue.Text = UIServices.GetUnitValueAsString(previousValue, type);
        _textNewValue.Text = UIServices.GetUnitValueAsString(newValue, type);
        _iconCompare.Icon = _sprites[compared];
        // The best value outranks the comparison: one that stayed the same gets _colorMax, while
        // its sign still says the same.
        _textNewValue.Colour = _iconCompare.Colour = isMax ? _colorMax : compared switch { Higher => _colorGreen, Lower => _colorRed, _ => _colorWhite };
    }

    /// <summary>The new value pops up.</summary>
    public void ShowFX()
    {
        _fxMax.Object.SetActive(_isMax);
        var value = _textNewValue.Rect;
        value.KillTweens();
        value.ScaleTo(1, PopTime).WithEase(Ease.OutBack);
        _iconCompare.Object.Show();
        // A best value has its frame instead of the sparks.
        if (_isHigher && !_isMax) _fxUpgrade.Play();
    }

    public void HideFX()
    {
        _fxMax.Object.Hide();
        _iconCompare.Object.Hide();
        _textNewValue.Rect.KillTweens();
        // ShowFX scales to 1, so without this start at zero there would be no growth to see.
        _textNewValue.Rect.LocalScale = Vector3.Zero;
    }

    static int CheckCompare(string previousValue, string newValue)
    {
        // Compared as numbers, because as text "9" would come after "10". Text that is no number
        // throws.
        float before = float.Parse(previousValue, Figures.Culture), now = float.Parse(newValue, Figures.Culture);
        return now > before ? Higher : now < before ? Lower : Same;
    }
}
