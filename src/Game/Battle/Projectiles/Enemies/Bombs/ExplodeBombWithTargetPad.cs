namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bursts as it lands.</summary>
public class ExplodeBombWithTargetPad : AFallingBomb
{
    [Setting("World units: the radius of its mark. It hurts whoever touches that.")] protected float _explodeRange = 2;

    protected override bool Reaches(Vector3 squad) => Vector3.Distance(_bullet.Position, squad) <= _explodeRange + GameServices.HalfPlayerSize;

    protected override void OnLanded() => Explode();
}

/// <summary>Lies where it has landed until whoever dropped it sets it off.</summary>
public class RemoteExplodeBomb : ExplodeBombWithTargetPad
{
    protected override Vector2 Side => World.Random.InDisc();

    protected override void OnLanded()
    {
    }
}
