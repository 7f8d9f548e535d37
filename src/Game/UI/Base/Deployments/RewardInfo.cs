/*
 * Shows one possible reward with its icon, amount and chance; Init fills and shows the entry, Hide
 * puts it away until the next Init.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>What a deployment may bring, and how likely.</summary>
public sealed class RewardInfo : Component
{
    [Setting] TextWidget _valueText;
    [Setting("Hidden where there is no chance to tell.")] TextWidget _percentText;
    [Setting] Image _icon;

    [Inject] readonly ResourceIconSO _resourceIconSo;

    public UIRect Tutorial_GetRate => _percentText.Rect;

    /// <param name="percent">Negative for none.</param>
    public void Init(ResourceRecord reward, int percent)
    {
        Object.Show();
        _icon.Icon = _resourceIconSo.GetResourceIcon(reward);
        _valueText.Write(reward.Amount);
        // A chance of 0 is still told. Only below 0, as with -1, is the text hidden, and what is
        // then written into it stays unseen.
        _percentText.Object.SetActive(percent >= 0);
        _percentText.WriteShare(percent);
    }

    public void Hide() => Object.Hide();
}
