/*
 * Shows either a resource or a new account rank in one cell, and explains it on a tap. Init and
 * InitAccountLevelReward choose between the two and set _iconNewRank, which ShowTooltip reads
 * later. One of them has to run before a tap, or there is no record to explain. The same cell can
 * be filled again and again.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>One thing of a package, with its amount. A tap explains it.</summary>
public class PackageResourceItem : Component
{
    /// <summary>Shares of the height of the screen above which the explanation opens below the cell.</summary>
    const float UpperHalf = 0.5f, UsualShare = 0.6f;

    const float RankFont = 35;

    [Setting] protected TextWidget? _amountTMP;
    [Setting] TextWidget? _nameTMP;
    [Setting] Image _iconImg;
    [Setting("Shown on what was received.")] UIRect? _receiveObj;
    [Setting("Holds the amount.")] UIRect? _countObj;
    [Setting("Where the explanation stands when the cell is high on the screen.")] UIRect? _botRectTrans;
    [Setting("Where the explanation stands else; the cell itself when it is left out.")] UIRect? _rectTrans;
    [Setting] Button? _button;

    [Inject] readonly ResourceIconSO _resourceIconSo;

    ResourceRecord _record;
    bool _iconNewRank;

    public void Init(ResourceRecord record)
    {
        (_record, _iconNewRank) = (record, false);
        _amountTMP?.Text = $"x{record.Amount}";
        _nameTMP?.Text = _resourceIconSo.GetResourceName(record.Type, record.ItemID) ?? "";
        _iconImg.Icon = _resourceIconSo.GetResourceIcon(record);
        // Brings the amount back in a cell that showed a rank before.
        _countObj?.Object.Show();
    }

    public void InitAccountLevelReward(string? levelUp)
    {
        // _record keeps its old value here; this flag stops a tap from explaining it.
        _iconNewRank = true;
        _amountTMP?.Text = "x1";
        _iconImg.Icon = levelUp;
        _countObj?.Object.Hide();
    }

    public void SetStateClaim(bool isClaim) => _receiveObj?.Object.SetActive(isClaim);

    public void SetActive(bool b) => Object.SetActive(b);

    protected override void OnStarted() => _button?.OnClick.Add(OnClick);

    void OnClick()
    {
        var anchor = _rectTrans ?? (UIRect)Transform;
        // The lower anchor is used only if it lies in the upper half as well. With the usual
        // anchor at 0.55 of the height and the lower one at 0.45, the explanation stays at the
        // usual anchor, with 0.6 as its limit.
        bool isHigh = BubbleTooltip.OnTopSideOfScreen(anchor, UpperHalf);
        if (isHigh && _botRectTrans is not null && BubbleTooltip.OnTopSideOfScreen(_botRectTrans, UpperHalf))
            ShowTooltip(_botRectTrans, ScriptLocalization.rank_up, UpperHalf);
        else ShowTooltip(anchor, ScriptLocalization.rank_up, UsualShare);
    }

    /// <param name="text">For a new rank; everything else explains itself.</param>
    void ShowTooltip(UIRect rectTransform, string text, float percent)
    {
        if (!_iconNewRank) UIServices.ShowTooltipWithResourceRecord(rectTransform, _record, percent);
        else if (BubbleTooltip.Exists) BubbleTooltip.Instance.ShowTooltip(rectTransform, text, percent, RankFont);
    }
}
