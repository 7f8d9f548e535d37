namespace Drellix.Game.Battle.Projectiles;

/// <summary>Several fans at once. Each bullet has a muzzle of its own.</summary>
public sealed class VlySpreadNBarrelLockOnshot : VlySpreadNwayLockOnShot
{
    [Setting("One for each bullet.")] Transform[] _barrel = [];

    /// <summary>All fly side by side.</summary>
    protected override bool IsExact => false;

    protected override string? Mistake =>
        base.Mistake ?? (_barrel.Length < _bulletNum ? $"barrel has {_barrel.Length} muzzles; it needs one for each of {_bulletNum} bullets." : null);

    protected override Vector3 PlaceOf(int bullet) => _barrel[bullet].Position;
}
