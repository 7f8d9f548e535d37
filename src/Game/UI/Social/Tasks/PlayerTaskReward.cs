/*
 * Shows one reward with its picture and amount, and remembers the record so that Receive can later
 * fly the same reward from this place to its counter.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>One thing that a task gives.</summary>
public sealed class PlayerTaskReward : Component
{
    [Setting("None where the picture is always the same.")] Image? _rewardsImage;
    [Setting] TextWidget _textRewardAmount;
    [Setting("Written before the amount.")] string _prefix = "";
    [Inject] readonly ResourceIconSO _resourceIcon;

    ResourceRecord _record;

    /// <summary>As many as there is room for.</summary>
    public static void ShowAll(PlayerTaskReward[] places, ResourceRecord[] rewards)
    {
        for (int i = 0; i < places.Length; i++)
        {
            places[i].Object.SetActive(i < rewards.Length);
            if (i < rewards.Length) places[i].UpdateUI(rewards[i]);
        }
    }

    public void UpdateUI(ResourceRecord record)
    {
        _record = record;
        _rewardsImage?.Icon = _resourceIcon.GetResourceIcon(record);
        _textRewardAmount.Write(record.Amount, _prefix);
    }

    /// <summary>Flies to its counter.</summary>
    public void Receive()
    {
        // A place that ShowAll has hidden may still hold an older record, so only an active one
        // flies. Without a FlyManager nothing happens.
        if (Object.IsActive && FlyManager.Exists) FlyManager.Instance.ShowFlyToMeter(_record, ((UIRect)Transform).Centre.At(0));
    }
}
