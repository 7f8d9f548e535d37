namespace Drellix.Game.Battle.Projectiles;

/// <summary>Leaps off what it touches.</summary>
public class RecursiveBouncingSpawnableBullet : RecursiveSpawnableBullet
{
    [Setting("Where it leaps.", PlaysOnce = true)] SceneObject? _bounceEffect;
    [Setting("Layers off which it leaps, as a mask.")] protected int _layerAllowBounce = 1 << Layers.Obstacle;
    [Setting("From where it looks for the wall; its middle unless set.")] Transform? _startRaycastPoint;
    [Setting("World units that it looks ahead.")] float _boxCastLenght = 3;
    [Setting("World units: the width of what looks.")] float _boxCastSize = 0.5f;
    [Setting("Leaps after which the next contact ends it; below 1 for no limit.")] int _maxBounce = -1;
    [Setting("Ends when it has hurt the squad.")] bool _despawnWhenHitPlayer = true;

    protected int _bounceTimes;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _bounceTimes = 0;
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.IsSquad())
        {
            HitPlayer(contact.Other);
            if (Splits(BulletSpawnedTime.OnTriggerPlayer)) SpawnBullet();
            if (_despawnWhenHitPlayer)
            {
                PoolServices.DeSpawnBullet(this);
                return;
            }
        }
        if (_maxBounce >= 1 && _bounceTimes > _maxBounce)
        {
            ShowHit();
            PoolServices.DeSpawnBullet(this);
        }
        else Bounce();
    }

    /// <summary>From where it was a step ago, so that a wall in which it already is counts.</summary>
    /// <returns>False without a wall ahead.</returns>
    protected virtual bool Bounce()
    {
        var heading = Transform.Up.Flat();
        var from = (_startRaycastPoint ?? Transform).Position.Flat() - heading * (_speed * GameTime.StepLength);
        if (!World.Physics.BoxCast(from, new Vector2(_boxCastSize), 0, heading, _boxCastLenght, _layerAllowBounce, out var wall)) return false;
        Transform.Rotation = Heading.OfShot(WayAfter(heading, from, wall.Normal).At(0));
        _bounceTimes++;
        if (_bounceEffect is not null) PoolServices.SpawnEffect(_bounceEffect, wall.Point.At(0), GameServices.RotIdentity);
        return true;
    }

    /// <summary>Where it flies after a leap.</summary>
    /// <param name="from">Where it leaps.</param>
    /// <param name="normal">Of the wall.</param>
    protected virtual Vector2 WayAfter(Vector2 heading, Vector2 from, Vector2 normal) => Vector2.Reflect(heading, normal);
}
