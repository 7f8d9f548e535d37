namespace Drellix.Game.Battle.Bosses;

/// <summary>Missiles that rise high and come down steeply.</summary>
public sealed class BossMissileShotAction : AMissileSalvo
{
    protected override Vector3[] WayTo(Vector3 from, Vector3 to) => [from, (from + to) / 2 - Vector3.UnitZ * _height, to];
}
