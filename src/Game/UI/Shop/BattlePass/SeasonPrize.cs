using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>What the pass gives at the last great level of its season, so that the player knows it from the start.</summary>
public sealed class SeasonPrize : Component
{
    [Setting] Image _picture;
    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _levelTMP;

    [Inject] readonly PlayerBattlePassBlueprint _passes;
    [Inject] readonly ResourceIconSO _icons;

    public void SetData(int battlePassID)
    {
        int level = _passes.GetNextMilestoneLevel(battlePassID, _passes.GetMaxLevelBattlePass(battlePassID));
        _levelTMP.Write(level + 1);
        if (_passes.GetRewardsAtLevel(battlePassID, BattlePassRewardType.Premium, level) is not [var prize, ..]) return;
        _picture.Icon = _icons.GetResourceIcon(prize);
        _nameTMP.Text = _icons.GetResourceName(prize.Type, prize.ItemID) ?? "";
    }
}
