/*
 * Writes a percentage as a discount or a bonus, by _type. The text is written anew whenever the
 * badge is enabled and when the language changes, from the last percentage set or else the one
 * from the scene.
 */
namespace Drellix.Game.UI.Shop;

public enum SaleType { Bonus, Sale }

/// <summary>A badge that says how much one saves or gets on top.</summary>
public sealed class SaleImage : Component
{
    [Setting] SaleType _type;
    [Setting("How much, where nobody works it out.")] int _salePercent;
    [Setting] TextWidget _text;
    [Setting("Its motion runs only there.")] bool _inPopup;
    [Setting("Left out, it stands still.")] Animator? _animator;

    /// <summary>
    /// Null until code sets a percentage; a 0 that was set counts and does not fall back to
    /// _salePercent.
    /// </summary>
    int? _percent;

    /// <param name="percent">From now on.</param>
    public void SetSaleText(int percent)
    {
        _percent = percent;
        SetSaleText();
    }

    public void SetSaleText()
    {
        string share = Figures.Share(_percent ?? _salePercent);
        _text.Text = _type == SaleType.Sale ? $"{share}\n{ScriptLocalization.sale_off}" : $"+{share}\n{ScriptLocalization.bonus}";
    }

    protected override void OnCreated() => ListenWhileOn<ChangeLanguageSignal>(SetSaleText);

    protected override void OnEnabled()
    {
        SetSaleText();
        _animator?.Enabled = _inPopup;
    }
}
