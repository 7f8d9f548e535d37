namespace Drellix.Game.Battle.Projectiles;

/// <summary>Bursts as it lands.</summary>
public class ExplodeBombWithTargetPad : AFallingBomb
{
    [Setting("World units.")] protected float _explodeRange = 2;

    protected override bool Reaches(Vector3 squad) => GameServices.IsInRangeWithPlayerSize(_bullet.Position, squad, _explodeRange);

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
