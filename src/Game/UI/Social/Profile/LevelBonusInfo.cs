/*
 * Draws one row in the list of account levels and hands out that level's reward. UpdateUI compares
 * the player's stars with what the level needs and sets each part of the row from that and from
 * whether the reward was taken. Receive runs on a tap, pays through Give, redraws the row and
 * signals the change. Give is static because the level-up popup pays by the same path.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

public sealed class LevelBonusData : Data
{
    public int level;
}

public sealed class LevelBonusCellView : GenericEnhanceCellView<LevelBonusData>;

/// <summary>An account level: its stars, and what it gives once.</summary>
public sealed class LevelBonusInfo : AEnhanceItemView<LevelBonusData>
{
    [Setting("Badge of the level's rank.")] Image _achievementImg;
    [Setting] TextWidget _levelTMP;
    [Setting("Stars of the player and of the level.")] TextWidget _starTMP;
    [Setting] RangeWidget _fillImage;
    [Setting] PlayerTaskReward[] _rewardGroup = [];
    [Setting("Shown when the level brings a new rank.")] UIRect _newRankObj;
    [Setting] Button _receiveBtn;
    [Setting("The reward was taken.")] UIRect _receivedObj;
    [Setting("The level is still ahead.")] UIRect _unCompletedObj;
    [Setting("The player stands here.")] UIRect _currentObj;
    [Setting("Frame of what can be taken.")] UIRect _canReceiveObj;
    [Setting("Turns grey while the level is ahead.")] UIRect _info;
    [Setting("Leads down to the level below; not on the first.")] Panel _decor;
    [Setting("Colour of the way that lies behind the player.")] Paint _climbed = Colour.White;
    [Setting("Colour of the way ahead.")] Paint _ahead = Colour.White;

    [Inject] readonly UserRecordManager _player;
    [Inject] readonly AccountLevelBlueprint _levels;
    [Inject] readonly AccountLevelIconSO _accountLevelIcons;
    [Inject] readonly SignalBus _signalBus;

    ResourceRecord[] Rewards => _levels.GetRewardAtLevel(_data.level) ?? [];

    /// <summary>
    /// Judged by stars, not by the player's level.
    /// </summary>
    bool IsReached => _player.GetCountLevelStars() >= _levels[_data.level].StarReq;

    /// <summary>Once for each level.</summary>
    /// <param name="shown">From where the goods fly to their counters.</param>
    public static bool Give(UserRecordManager player, int level, ResourceRecord[] rewards, PlayerTaskReward[] shown)
    {
        // The reward is marked as taken before anything is paid, and a refusal ends the method, so
        // a second call for the same level adds nothing.
        if (!player.ReceiveAccLevelReward(level)) return false;
        player.AddResources(rewards, "account_level_bonus");
        foreach (var reward in shown) reward.Receive();
        return true;
    }

    public override void UpdateUI()
    {
        int level = _data.level, stars = _player.GetCountLevelStars(), needed = _levels[level].StarReq;
        bool isReceived = _player.CheckReceivedAccLevelReward(level);
        _achievementImg.Icon = _accountLevelIcons.BadgeOf(level);
        _levelTMP.Text = $"{level - 1}";
        // With 30 stars of 50 the text is "30/50" and the bar stands at 0.6; from 50 on the text
        // is just "50" and the bar is hidden.
        _starTMP.Text = IsReached ? $"{needed}" : $"{stars}/{needed}";
        _fillImage.Object.SetActive(!IsReached);
        // A level that needs no stars counts as full, which also avoids dividing by zero.
        _fillImage.Value = needed > 0 ? Math.Min(1, (float)stars / needed) : 1;
        PlayerTaskReward.ShowAll(_rewardGroup, Rewards);
        _newRankObj.Object.SetActive(_levels.CheckNewRank(level));
        // Button and frame go together: they show only between reaching the level and taking its
        // reward.
        _receiveBtn.Object.SetActive(IsReached && !isReceived);
        _canReceiveObj.Object.SetActive(IsReached && !isReceived);
        _receivedObj.Object.SetActive(isReceived);
        _unCompletedObj.Object.SetActive(!IsReached);
        _currentObj.Object.SetActive(level == _player.GetPlayerLevel());
        _info.Grey = IsReached ? 0 : 0.5f;
        // Level 2 is the lowest row, so no way leads on from it.
        _decor.Object.SetActive(level > 2);
        _decor.Fill = IsReached ? _climbed : _ahead;
    }

    protected override void OnCreated() => _receiveBtn.OnClick.Add(Receive);

    void Receive()
    {
        // Checks the stars again at the tap. Give comes second because it already marks the reward
        // as taken.
        if (!IsReached || !Give(_player, _data.level, Rewards, _rewardGroup)) return;
        UpdateUI();
        _signalBus.Fire(new RefreshAccLevelSignal());
    }
}
