using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>A part of the garage that slides in from its side of the screen.</summary>
public sealed class GarageDecor : Component
{
    [Setting("Place while it is shown, in canvas units.")] Vector2 _showPos;
    [Setting("Place while it is hidden, in canvas units.")] Vector2 _hidePos;

    /// <param name="duration">Seconds.</param>
    public void Show(float duration) => Slide(_showPos, duration);

    /// <param name="duration">Seconds.</param>
    public void Hide(float duration) => Slide(_hidePos, duration);

    void Slide(Vector2 to, float duration)
    {
        var rect = (UIRect)Transform;
        rect.KillTweens();
        if (duration > 0) rect.SlideTo(to, duration).On(Clock.Real);
        else rect.AnchoredPosition = to;
    }
}
