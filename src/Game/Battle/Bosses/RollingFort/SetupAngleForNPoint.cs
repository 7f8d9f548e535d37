namespace Drellix.Game.Battle.Bosses;

/// <summary>Lays places out as a fan ahead of itself.</summary>
public sealed class SetupAngleForNPoint : Component
{
    [Setting(Required = true)] Transform[] _points = [];
    [Setting("Degrees from the first to the last.")] float _angle = 100;
    [Setting("World units from itself.")] float _distance = 2;

    public void Setup()
    {
        var ahead = Transform.Forward.Flat().Normal();
        for (int i = 0; i < _points.Length; i++)
        {
            // A lone place lies straight ahead.
            float turn = _points.Length > 1 ? _angle / (_points.Length - 1) * i - _angle / 2 : 0;
            _points[i].Position = Transform.Position + (ahead.Turned(turn) * _distance).At(0);
        }
    }

    /// <summary>They also look away from it.</summary>
    public void SetupWithFoward()
    {
        Setup();
        foreach (var point in _points) point.Rotation = Heading.OfUnit(point.Position - Transform.Position);
    }

    protected override void OnStarted() => SetupWithFoward();
}
