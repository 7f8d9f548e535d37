namespace Drellix.Game.Battle.Strategies;

/// <summary>The rectangle in which a unit wanders. It stays where it was worked out while the unit moves.</summary>
[Coming]
public class MoveArea : Component
{
    [Setting("Lower left corner, seen from its own place.")] Vector2 _min = new(-2, -2);
    [Setting("Upper right corner, seen from its own place.")] Vector2 _max = new(2, 2);

    public Vector2 Min { get; private set; }

    public Vector2 Max { get; private set; }

    public void CalculateMoveArea()
    {
        var here = Transform.Position.Flat();
        Min = here + _min;
        Max = here + _max;
    }

    protected override void OnCreated() => CalculateMoveArea();
}
