using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>One of the best things of a banner. A tap tells more of it.</summary>
public sealed class GachaInfoRewardBtn : GachaRewardInfo
{
    /// <summary>From this share of the screen's height on, the explanation opens below.</summary>
    const float TopOfScreen = 0.8f;

    [Setting("Its style tells the rarity.")] Button _button;

    [Inject] readonly GachaRankCoverSO _covers;

    ResourceRecord _resourceRecord;

    public override void InitInfo(ResourceRecord resourceRecord)
    {
        base.InitInfo(resourceRecord);
        _resourceRecord = resourceRecord;
        _button.Style = _covers.GetBackgroundSprite(DrawnReward.RankOf(resourceRecord));
    }

    protected override void OnCreated() => _button.OnClick.Add(OnClick_Btn);

    void OnClick_Btn()
    {
        if (_resourceRecord.Type != ResourceType.Staff) UIServices.ShowTooltipWithResourceRecord(_button.Rect, _resourceRecord, TopOfScreen);
        else if (BubbleTooltip.Exists) BubbleTooltip.Instance.ShowTooltipStaff(_button.Rect, _resourceRecord.ItemID, isReward: false);
    }
}
