/*
 * Appends places evenly spaced around the middle, starting at its right: 12 bullets stand 30
 * degrees apart, the last at 330, so that none falls on the first.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A ring.</summary>
public sealed class CircleShapeCreator : AShapeCreator
{
    [Setting("Its middle.")] Transform _child;
    [Setting] int _numberOfBulletsArround = 12;
    [Setting("World units.")] float _radius = 2;

    public override void GetShape(List<Vector3> places)
    {
        for (int i = 0; i < _numberOfBulletsArround; i++)
            places.Add(_child.Position + (Angles.DirectionFromRight(360f * i / _numberOfBulletsArround) * _radius).At(0));
    }
}
