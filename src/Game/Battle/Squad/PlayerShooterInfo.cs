namespace Drellix.Game.Battle.Squad;

/// <summary>What the parts of a gun share: whom it aims at, how far and how fast it fires.</summary>
/// <param name="range">World units.</param>
/// <param name="fireRate">Shots a second.</param>
public sealed class PlayerShooterInfo(float range, float fireRate)
{
    /// <summary>Each strategy writes its own entry. The first is the main target.</summary>
    public readonly List<Transform?> targets = new(4);

    public float currentRange = range, defaultRange = range, currentFireRate = fireRate, defaultFireRate = fireRate;

    public bool HasTarget => targets.Count > 0 && targets[0].IsAlive();

    public Transform? GetFirstTarget() => targets[0];
}
