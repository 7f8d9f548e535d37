using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>The badge of a VIP level.</summary>
public sealed class MedalVip : Component
{
    /// <summary>Seconds, and how much it grows.</summary>
    const float PunchTime = 0.2f, Punch = 0.2f;

    [Setting] Image? _flag;
    [Setting] Image _icon;

    [Inject] readonly VipSO _vipSo;

    public void SetVipLevel(int vipLevel)
    {
        var medal = Nearest.At(_vipSo.VipDataList, vipLevel);
        _flag?.Icon = medal.FlagSprite;
        _icon.Icon = medal.IconSprite;
    }

    /// <summary>The new badge comes at the end of a punch.</summary>
    public TweenRun DoChangeMedal(int vipLevel) =>
        _icon.Rect.PunchScale(new Vector3(Punch), PunchTime).On(Clock.Real).OnComplete(() => SetVipLevel(vipLevel));
}
