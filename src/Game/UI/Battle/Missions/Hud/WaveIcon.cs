/*
 * Draws one wave's state by icon, opacity and size, all set from the two flags given to Show.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>A wave that comes, runs or is over.</summary>
public sealed class WaveIcon : Component
{
    const float Waiting = 0.62f;

    [Setting] Image _icon;
    [Setting("Of the wave that runs.")] float _scaleFactor = 1.3f;
    [Setting("Seconds in which it grows.")] float _scaleTime = 0.2f;

    public void SetSprite(string icon) => _icon.Icon = icon;

    public void Show(bool isRunning, bool isOver)
    {
        if (isOver) _icon.Icon = "check";
        ((UIRect)Transform).Alpha = isRunning || isOver ? 1 : Waiting;
        // A growth still under way would go on changing the scale after the reset to one below, so
        // it is stopped first.
        Transform.KillTweens();
        if (isRunning) Transform.ScaleTo(_scaleFactor, _scaleTime).WithEase(Ease.OutBounce);
        else Transform.LocalScale = Vector3.One;
    }
}
