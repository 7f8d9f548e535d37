/*
 * Fills one row with an icon, a name and two values that arrive as finished texts.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>One number of a passive or bonus, now and at the next level.</summary>
public sealed class StatAbilityInfo : Component
{
    const float PunchTime = 0.25f, Punch = 0.15f;

    [Setting] Image _iconStat;
    [Setting] TextWidget _nameStatTMP;
    [Setting] TextWidget _valueStatTMP;
    [Setting("Points to the next value.")] UIRect _arrow;
    [Setting] TextWidget _nextStatTMP;

    public void Show(string? icon, string name, string now, string next)
    {
        _iconStat.Icon = icon;
        _nameStatTMP.Text = name;
        _valueStatTMP.Text = now;
        _nextStatTMP.Text = next;
        // Equal texts mean that there is no rise to show, so "5%" and "5%" leave only the current
        // value. Callers repeat the current value to get this.
        _arrow.Object.SetActive(now != next);
        _nextStatTMP.Object.SetActive(now != next);
    }

    public void Celebrate()
    {
        _valueStatTMP.Rect.PunchOnce(Punch, PunchTime);
    }
}
