namespace Drellix.Game.Battle.Strategies;

/// <summary>Leads through a circle in steps of one length.</summary>
public sealed class MoveCircleArea : ACustomMoveArea
{
    const int Tries = 10;

    [Setting("World units.")] float _radius = 5;
    [Setting("World units of a step.")] float _minDistance = 3;

    Vector3 _pos;

    /// <summary>Its middle, when no step stays inside, as after the area was put elsewhere.</summary>
    public override Vector3 GetRandomPosition()
    {
        for (int i = 0; i < Tries; i++)
        {
            var place = _pos + (World.Random.OnCircle() * _minDistance).At(0);
            if (Vector2.Distance(place.Flat(), Transform.Position.Flat()) >= _radius) continue;
            _pos = place;
            return place;
        }
        _pos = Transform.Position;
        return _pos;
    }

    protected override void OnCreated() => _pos = Transform.Position;
}
