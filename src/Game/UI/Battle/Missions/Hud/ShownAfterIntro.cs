using Drellix.Game.Battle.Missions;

namespace Drellix.Game.UI.Battle;

/// <summary>Leaves the picture to what the camera shows at the start of a mission. What is below the node works all the time.</summary>
public sealed class ShownAfterIntro : Component
{
    /// <summary>Opacity a second.</summary>
    const float Speed = 4;

    [Inject] readonly SignalBus _signalBus;

    bool _isOver;

    UIRect Shown => (UIRect)Transform;

    protected override void OnCreated()
    {
        Shown.Alpha = 0;
        _signalBus.Subscribe<EndIntroSignal>(() => _isOver = true);
    }

    protected override void OnFrame()
    {
        if (_isOver) Shown.Alpha = Vectors.Toward(Shown.Alpha, 1, Speed * World.Time.Delta);
    }
}
