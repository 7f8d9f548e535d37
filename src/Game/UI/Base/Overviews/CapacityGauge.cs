namespace Drellix.Game.UI.Base;

/// <summary>How many people fit into a building, and how many more with its next rank.</summary>
public sealed class CapacityGauge : Component
{
    /// <summary>From the end of the level to the text behind it, in canvas units.</summary>
    const float TextGap = 12;

    [Setting("Its preview is the next rank.")] Bar _container;
    [Setting] TextWidget _currentCapacityTMP;
    [Setting("Stands where the next rank begins.")] TextWidget _nextCapacityTMP;

    /// <param name="most">With the last rank.</param>
    public void Show(int now, int next, int most)
    {
        _container.Max = Math.Max(most, now);
        _container.Value = now;
        _container.Preview = next > now ? next : float.MinValue;
        _currentCapacityTMP.Text = World.Texts.Format("room_for_x", now);
        _nextCapacityTMP.Object.SetActive(next > now);
        _nextCapacityTMP.Text = $"+{next - now}";
        var place = _nextCapacityTMP.Rect.AnchoredPosition;
        _nextCapacityTMP.Rect.AnchoredPosition = place with { X = _container.Rect.Width * _container.Share + TextGap };
    }
}
