/*
 * Works out world places for the bullets of a shape and appends them to the caller's list, which
 * AShapeBullet clears before a shot and then fills with one bullet per place.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Where the bullets of a shape stand.</summary>
[Partner]
public abstract class AShapeCreator : Component
{
    /// <param name="places">Filled with places in the world.</param>
    public abstract void GetShape(List<Vector3> places);
}

public sealed class CrossShapeCreator : AShapeCreator
{
    [Setting("Its middle.")] Transform _child;
    [Setting] bool _hasBulletAtCenter = true;
    [Setting("Arms.")] int _numberOfColArround = 4;
    [Setting("Bullets of an arm.")] int _numberBulletPerCol = 2;
    [Setting("World units.")] float _distanceBetweenBullet = 1;

    public override void GetShape(List<Vector3> places)
    {
        var middle = _child.Position;
        if (_hasBulletAtCenter) places.Add(middle);
        for (int arm = 0; arm < _numberOfColArround; arm++)
        {
            // Four arms point 0, 90, 180 and 270 degrees from the right. Counting from 1 keeps the
            // arms off the middle: with two bullets an arm, that makes 1 + 4 * 2 = 9 places.
            var way = Angles.DirectionFromRight(arm * 360f / _numberOfColArround).At(0);
            for (int i = 1; i <= _numberBulletPerCol; i++) places.Add(middle + way * (_distanceBetweenBullet * i));
        }
    }
}
