/*
 * Draws an upgrade button that shows a price with its resource picture or a plain word, beside an
 * arrow that tells whether the upgrade can be paid. SetUpgradable sets the price colour and the
 * arrow's hop; the base class calls ShowMax when the finished look begins or ends, which stops the
 * hop and swaps the icon.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>Either a price or a word, and an arrow that hops while the upgrade can be paid.</summary>
public sealed class UpgradeButton1 : BaseUpgradeButton
{
    /// <summary>Places of the arrow, in canvas units, and the seconds of a hop.</summary>
    const float Low = 8, High = 10, Resting = 17, HopTime = 0.7f;

    const string Arrow = "upgrade", Check = "check";

    [Setting("The arrow; a check when there is nothing left to buy.")] Image _upgradeIcon;
    [Setting("Of a price that can be paid; left out, that of the button.")] Paint? _colorBlue;
    [Setting("Of a price that is too high.")] Paint? _colorRed;

    public override void SetText(string text, bool isNumber)
    {
        _textNumber.Object.SetActive(isNumber);
        _text.Object.SetActive(!isNumber);
        _iconImg?.Object.SetActive(isNumber);
        (isNumber ? _textNumber : _text).Text = text;
    }

    public override void SetText(int require, int resource)
    {
    }

    public override void SetUpgradable(bool canUpgrade)
    {
        // Comes first: on leaving the finished look it calls ShowMax, which kills the arrow's
        // tweens and would end a hop started before it.
        SetGrayColor(canUpgrade);
        var arrow = _upgradeIcon.Rect;
        arrow.KillTweens();
        arrow.AnchoredPosition = arrow.AnchoredPosition with { Y = canUpgrade ? Low : Resting };
        _textNumber.Colour = canUpgrade ? _colorBlue : _colorRed;
        if (canUpgrade) arrow.SlideTo(Axis.Y, High, HopTime).On(Clock.Real).Loop(-1);
    }

    public override void SetResourceIcon(ResourceType type, int itemID)
    {
    }

    protected override void ShowMax(bool isMax)
    {
        base.ShowMax(isMax);
        _upgradeIcon.Rect.KillTweens();
        _upgradeIcon.Icon = isMax ? Check : Arrow;
    }
}
