namespace Drellix.Game.Battle.Projectiles;

/// <summary>A bullet of the player's weapon mods.</summary>
[Coming]
public class AWMPlayerBullet : Component;
