using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage.Skills;

/// <summary>One number of a passive or bonus, now and at the next level.</summary>
public sealed class StatAbilityInfo : Component
{
    const float PunchTime = 0.25f, Punch = 0.15f;

    [Setting] Image _iconStat = null!;
    [Setting] TextWidget _nameStatTMP = null!;
    [Setting] TextWidget _valueStatTMP = null!;
    [Setting("Points to the next value.")] UIRect _arrow = null!;
    [Setting] TextWidget _nextStatTMP = null!;

    public void Show(string? icon, string name, string now, string next)
    {
        _iconStat.Icon = icon;
        _nameStatTMP.Text = name;
        _valueStatTMP.Text = now;
        _nextStatTMP.Text = next;
        _arrow.Object.SetActive(now != next);
        _nextStatTMP.Object.SetActive(now != next);
    }

    public void Celebrate()
    {
        _valueStatTMP.Rect.PunchOnce(Punch, PunchTime);
    }
}
