/*
 * Fills a cell with the picture and amount of a reward and animates its background. ShowInfo sets
 * the content, InitAnim shrinks the cell to nothing, and ShowAnim lets it grow, while ForceShow
 * puts it at full size at once. Subclasses choose the record class and may add to ShowInfo.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Home;

/// <summary>Picture and amount of a reward; it pops up.</summary>
public abstract class RewardCell<T> : GenericDataInfo<T> where T : RewardInfoData
{
    /// <summary>Seconds.</summary>
    const float PopTime = 0.3f;

    [Setting("What pops up.")] UIRect _bg;
    [Setting("May be missing.")] Shine? _shinyFrame;
    [Setting("Hidden where there is no amount.")] TextWidget _tmpAmount;
    [Setting] Image _iconItem;
    [Setting("Photographs by kind; the others show their sign.", Names = "Icon")] Dictionary<ResourceType, string> _pictures = [];
    [Setting("Played when it pops up; may be missing.")] Sparks? _particleSystem;
    [Setting] Easing _curveAnimation = Ease.OutBack;

    [Inject] readonly ResourceIconSO _resourceIconSo;

    public override void InitAnim()
    {
        _shinyFrame?.Object.Hide();
        _particleSystem?.Object.Hide();
        // A pop left running on a reused cell would enlarge it again after the reset.
        _bg.KillTweens();
        _bg.LocalScale = Vector3.Zero;
    }

    public override void ShowAnim()
    {
        _shinyFrame?.Object.Show();
        _shinyFrame?.Restart();
        // Sparks fly as soon as they are shown.
        _particleSystem?.Object.Show();
        // Grows from the zero that InitAnim has set.
        _bg.ScaleTo(1, PopTime).WithEase(_curveAnimation);
    }

    public override void ForceShow()
    {
        // Stopped first, or a pop under way would overwrite the full size with its own in the next
        // frame.
        _bg.KillTweens();
        _bg.LocalScale = Vector3.One;
    }

    protected override void ShowInfo(T data)
    {
        var reward = data.resourceRecord;
        // A type without an entry in _pictures gives null and falls back to the icon for the whole
        // record.
        _iconItem.Icon = _pictures.GetValueOrDefault(reward.Type) ?? _resourceIconSo.GetResourceIcon(reward);
        _tmpAmount.Object.SetActive(reward.Amount > 0);
        _tmpAmount.Write(reward.Amount);
    }
}

/// <summary>
/// Its key is "ResourceRewardDetail", the class that RewardInfoPresenter makes for all rewards but
/// staff.
/// </summary>
public sealed class RewardResourceInfo : RewardCell<ResourceRewardDetail>;
