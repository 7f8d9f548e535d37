using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Base;

/// <summary>A drone that flies in whenever the valley comes into view.</summary>
public sealed class VisualDroneMover : Component
{
    /// <summary>Seconds.</summary>
    const float FlyTime = 1;

    [Setting] Transform _startPoint;
    [Setting] Transform _endPoint;

    protected override void OnEnabled() => MoveIn();

    void MoveIn()
    {
        Transform.KillTweens();
        Transform.Position = _startPoint.Position;
        Transform.MoveTo(_endPoint.Position, FlyTime).WithEase(Ease.OutQuad);
    }
}
