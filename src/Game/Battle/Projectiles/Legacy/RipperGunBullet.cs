/*
 * A player bullet that reflects off walls seen ahead of it and counts its touches separately.
 * UpdateMove looks for the wall and turns the blade; EndsAt, asked at each contact, decides
 * whether it is spent. Both counters restart in SetActive.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>A blade that leaps off walls, and lasts two touches.</summary>
public sealed class RipperGunBullet : PlayerBullet
{
    [Setting("Layers off which it leaps, as a mask.")] int _layerAllowBounce = 1 << Layers.Obstacle;
    [Setting("World units from which it sees a wall.")] float _raycastLenght = 0.5f;
    [Setting("World units: its radius there.")] float _circleCastRSize = 0.5f;
    [Setting("Most leaps.")] int _bounceTimes = 2;

    bool _firstPierce;
    int _bounceCount;

    public override void SetActive(bool isActive)
    {
        base.SetActive(isActive);
        _firstPierce = false;
        _bounceCount = 0;
    }

    public override void UpdateMove(float deltaTime)
    {
        base.UpdateMove(deltaTime);
        // Checked after the base has moved it, since it may have stopped flying in that step.
        if (!_shooting || _bounceCount >= _bounceTimes) return;
        var heading = Transform.Up.Flat();
        if (!World.Physics.CircleCast(Transform.Position.Flat(), _circleCastRSize, heading, _raycastLenght, _layerAllowBounce, out var wall)) return;
        // Away from the wall already.
        if (Vector2.Dot(heading, wall.Normal) >= 0) return;
        Transform.Rotation = Heading.OfShot(Vector2.Reflect(heading, wall.Normal).At(0));
        _bounceCount++;
    }

    protected override bool EndsAt(Collider collider)
    {
        bool isWall = (_layerAllowBounce & 1 << collider.Object.Layer) != 0;
        // A piercing blade passes through whatever is no wall without using up a touch.
        if (_piercing && !isWall) return false;
        bool isSecond = _firstPierce;
        // The first touch that counts only sets the flag and lets it live; the second returns true
        // and ends it.
        _firstPierce = true;
        return isSecond;
    }
}
