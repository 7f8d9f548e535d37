namespace Drellix.Game.Battle.Projectiles;

/// <summary>Whoever is near as it lands gets a buff, long before the blast.</summary>
public sealed class RemoteExplodeBombAddBuffOnGround : RemoteExplodeBomb
{
    [Setting] PlayerBuffCaster _playerBuffCaster;

    protected override void OnLanded()
    {
        if (Reaches(_player.Transform.Position)) _playerBuffCaster.DoJobWithThisCaster();
    }
}
