namespace Drellix.Game.Battle.Projectiles;

/// <summary>Knows the places of a raid.</summary>
public abstract class ABombRaidMarker : Component
{
    /// <summary>Drawn anew each time.</summary>
    public abstract Vector3[] GetPosition();

    /// <summary>As many as a whole raid has.</summary>
    public abstract int GetTotalMissile();
}
