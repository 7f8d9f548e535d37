using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Rewards side by side. More than fit can be scrolled.</summary>
public sealed class RewardGroup : Component
{
    const int MissionRewards = 3;

    /// <summary>Seconds between two slots: as they are claimed, and as they appear.</summary>
    const float ClaimGap = 0.6f, ShowGap = 0.06f;

    [Setting("More of them can be scrolled.")] int _maxItemToEnableScrollRect = 5;
    [Setting] Scroll? _scroll;
    [Setting("Shown while there is more than fits.")] UIRect? _nextButton;
    [Setting("Shown while there is more than fits.")] UIRect? _prevButton;
    [Setting("Holds the slots.")] UIRect _rewardContainer;
    [Setting("A slot.")] SceneObject _rewardPrefab;

    [Inject] readonly ResourceIconSO _resourceIconSo;

    readonly List<RewardItem> _rewardItems = [];

    int _count;

    public RewardItem GetReward(int indexReward) => _rewardItems[indexReward];

    public void SpawnRewardItemSlot(int itemsCount)
    {
        while (_rewardItems.Count < itemsCount) _rewardItems.Add(World.Content.Make(_rewardPrefab, _rewardContainer).Get<RewardItem>()!);
        for (int i = 0; i < _rewardItems.Count; i++) _rewardItems[i].Object.SetActive(i < itemsCount);
        _count = itemsCount;
        ShareWidth();
        CheckToShowButton();
    }

    public void ShowInfoReward(ResourceRecord[]? records) => Show(records, (slot, record) =>
        slot.Init_InfoMissionReward(_resourceIconSo.GetResourceIcon(record), record.Amount));

    public void ShowIconReward(ResourceRecord[]? records) => Show(records, (slot, record) =>
        slot.Init_IconReward(_resourceIconSo.GetResourceIcon(record), record.Amount, isClaim: false));

    /// <param name="staffOpen">What a tap on claimed staff opens.</param>
    public void ShowReward(ResourceRecord[]? records, bool isClaim, Action? staffOpen = null) => Show(records, (slot, record) =>
    {
        slot.Init_MissionReward(_resourceIconSo.GetResourceIcon(record), record.Amount, isClaim, isNew: true);
        if (!isClaim) return;
        slot.ShowFX();
        if (record.Type == ResourceType.Staff && staffOpen is not null) slot.SetListener(staffOpen);
    });

    /// <param name="starRecorded">A decimal digit for each reward, the first in the units; not 0 when it was claimed.</param>
    public void ShowMissionReward(ResourceRecord[] records, int starRecorded)
    {
        int at = 0;
        Show(records[..Math.Min(records.Length, MissionRewards)], (slot, record) =>
            slot.Init_IconReward(_resourceIconSo.GetResourceIcon(record), record.Amount, LevelServices.Decode(starRecorded, at++)));
    }

    /// <summary>Claims in turn what the last battle has reached.</summary>
    /// <param name="starRecorded">What was claimed before.</param>
    /// <param name="starActual">What the battle reached, in the same way.</param>
    public IEnumerator<Wait> ShowMissionReward(ResourceRecord[] records, int starRecorded, int starActual)
    {
        int count = Math.Min(records.Length, MissionRewards);
        SpawnRewardItemSlot(count);
        for (int i = 0; i < count; i++)
        {
            bool isReached = LevelServices.Decode(starActual, i), isOld = LevelServices.Decode(starRecorded, i);
            _rewardItems[i].Init_MissionReward(_resourceIconSo.GetResourceIcon(records[i]), records[i].Amount, isReached || isOld, isReached && !isOld);
            if (!isOld) _rewardItems[i].ShowVisualClaim();
            yield return Wait.RealSeconds(ClaimGap);
        }
    }

    public void InitPlayerReward(int coinClear) =>
        _rewardItems[0].Init_PlayReward(_resourceIconSo.GetResourceIcon(ResourceType.Coin, 0), coinClear);

    /// <summary>The slots appear one after the other.</summary>
    public void FirstVisual()
    {
        StopRoutines();
        StartRoutine(ShowInTurn());
    }

    IEnumerator<Wait> ShowInTurn()
    {
        for (int i = 0; i < _count; i++)
        {
            _rewardItems[i].FirstShowVisual();
            yield return Wait.RealSeconds(ShowGap);
        }
    }

    void Show(ResourceRecord[]? records, Action<RewardItem, ResourceRecord> fill)
    {
        records ??= [];
        SpawnRewardItemSlot(records.Length);
        for (int i = 0; i < records.Length; i++)
        {
            _rewardItems[i].SetResourceRecord(records[i]);
            _rewardItems[i].ShowName(_resourceIconSo.GetResourceName(records[i].Type, records[i].ItemID));
            fill(_rewardItems[i], records[i]);
        }
    }

    /// <summary>
    /// The slots fill the width that is seen: few of them are wide, and none is narrower than one of many. A single one is as narrow,
    /// and stands in the middle.
    /// </summary>
    void ShareWidth()
    {
        if (_scroll is null || _count == 0) return;
        int seen = _count == 1 ? _maxItemToEnableScrollRect : Math.Min(_count, _maxItemToEnableScrollRect);
        float room = ((UIRect)Transform).Width, gap = _rewardContainer.Object.Get<LayoutWidget>()!.Gap.X, width = (room + gap) / seen - gap;
        foreach (var item in _rewardItems) ((UIRect)item.Transform).Width = width;
        _scroll.Rect.Width = _count == 1 ? width : room;
    }

    void CheckToShowButton()
    {
        _scroll?.NormalPosition = new Vector2(0, 1);
        bool isLong = _count > _maxItemToEnableScrollRect;
        _nextButton?.Object.SetActive(isLong);
        _prevButton?.Object.SetActive(isLong);
    }
}
