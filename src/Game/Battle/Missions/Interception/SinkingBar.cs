namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Sinks into the ground for one vehicle that drives over it. All others it stops, sunk or not.</summary>
public sealed class SinkingBar : Component
{
    /// <summary>World units that it sinks, and how fast in a second.</summary>
    const float Depth = 1.1f, Speed = 2.2f;

    [Setting("What sinks.")] Transform _bar;
    [Setting("The vehicle; without one it never sinks.")] Transform? _guest;
    [Setting("World units from the vehicle.")] float _reach = 8;

    protected override void OnStep()
    {
        if (_guest is null) return;
        bool isNear = Vector2.DistanceSquared(_guest.Position.Flat(), Transform.Position.Flat()) < _reach * _reach;
        _bar.LocalPosition = Vectors.Toward(_bar.LocalPosition, isNear ? new Vector3(0, -Depth, 0) : Vector3.Zero, Speed * GameTime.StepLength);
    }
}
