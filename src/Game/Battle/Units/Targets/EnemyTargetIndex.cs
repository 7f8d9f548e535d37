namespace Drellix.Game.Battle.Units;

/// <summary>Places in the list of what enemies may attack in a scene.</summary>
public static class EnemyTargetIndex
{
    public const int MainTargetIndex = 0, PlayerIndex = 1;
}
