namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet on a curved way, driven by whoever shot it.</summary>
[Coming]
public interface IBezierBullet;
