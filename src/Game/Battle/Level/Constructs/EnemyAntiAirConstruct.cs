namespace Drellix.Game.Battle.Level;

/// <summary>A post against aircraft. Nothing is left of it.</summary>
public sealed class EnemyAntiAirConstruct : ADestroyableConstruct
{
    protected override void OnExploded(KilledBy killedBy) => Object.Destroy();
}
