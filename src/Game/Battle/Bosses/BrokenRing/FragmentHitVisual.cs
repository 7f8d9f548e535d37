namespace Drellix.Game.Battle.Bosses;

/// <summary>A part flashes shorter than a whole unit, and sooner again.</summary>
public sealed class FragmentHitVisual : EnemyHitVisual
{
    public FragmentHitVisual() => (_milisecondDelay, _cooldownTime) = (45, 80);
}
