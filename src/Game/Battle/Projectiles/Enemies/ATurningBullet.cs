/*
 * Asks the heir before each move whether it is time, and then adds _angleAlter to the heading a
 * single time.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Takes another way once. An heir says when.</summary>
public abstract class ATurningBullet : EnemyBulletBaseVly
{
    [Setting("Degrees, counter-clockwise.")] protected float _angleAlter;

    bool _altered;

    protected abstract bool IsTimeToTurn { get; }

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        // Makes a reused bullet able to turn again.
        _altered = false;
    }

    public override void UpdateMove(float deltaTime)
    {
        if (_shooting && !_altered && IsTimeToTurn)
        {
            // Turned before the base moves it, so this very move already takes the new way.
            _altered = true;
            MAngle += _angleAlter;
            Transform.Place(PlaceOfTurn, Heading.OfShot(MAngle));
        }
        base.UpdateMove(deltaTime);
    }

    protected virtual Vector3 PlaceOfTurn => Transform.Position;
}
