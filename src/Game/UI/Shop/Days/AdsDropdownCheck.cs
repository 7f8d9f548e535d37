using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The choice beside the day of today: its reward as it is, or twice as much for an ad.</summary>
public sealed class AdsDropdownCheck : Component
{
    /// <summary>Seconds.</summary>
    const float UnfoldTime = 0.2f;

    /// <summary>Canvas units: between the bubble and its day, and at least to the sides of the screen.</summary>
    const float Distance = 24, Margin = 28;

    [Setting("Points at the day.")] UIRect _pointer;
    [Setting("What there is today.")] TextWidget _rewardTMP;
    [Setting] Button _receiveBtn;
    [Setting] public Button AdsBtn { get; private set; }

    [Inject] readonly ResourceIconSO _icons;

    MonthlyCheckBtn? _day;

    UIRect Rect => (UIRect)Transform;

    public void ShowDropdown(MonthlyCheckBtn day)
    {
        _day = day;
        _rewardTMP.Text = $"{day.Reward.Amount} {_icons.GetResourceName(day.Reward.Type, day.Reward.ItemID)}";
        Object.Show();
        Place(((UIRect)day.Transform).AreaIn((UIRect)Rect.Parent!));
        Rect.KillTweens();
        Rect.LocalScale = new Vector3(1, 0, 1);
        Rect.ScaleTo(Axis.Y, 1, UnfoldTime).On(Clock.Real).WithEase(Ease.OutBack);
    }

    public void Hide()
    {
        _day = null;
        Object.Hide();
    }

    protected override void OnCreated()
    {
        _receiveBtn.OnClick.Add(() => _day?.OnClickReceive());
        AdsBtn.OnClick.Add(() => _day?.OnClickAds());
    }

    /// <summary>Below the day, within the screen. The window that holds both may still be growing.</summary>
    void Place(in Area day)
    {
        float room = UIRect.Screen.X / 2 - Margin - Rect.Width / 2, x = Math.Clamp(day.Centre.X, -room, room);
        Rect.Pivot = new Vector2(0.5f, 1);
        Rect.LocalPosition = new Vector3(x, day.Min.Y - Distance, 0);
        _pointer.AnchoredPosition = _pointer.AnchoredPosition with { X = day.Centre.X - x };
    }
}
