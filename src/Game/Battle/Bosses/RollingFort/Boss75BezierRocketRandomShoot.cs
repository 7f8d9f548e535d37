/*
 * Picks the tube by the number of the shot, and takes its numbers from the table unless
 * _serialized is set, which Check holds against a missing row.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Rains rockets from its tubes in turn.</summary>
public sealed class Boss75BezierRocketRandomShoot : ARocketRain
{
    [Setting("Its own numbers count; else those of the table.")] bool _serialized;

    protected override bool UsesTable => !_serialized;

    public override IEnumerable<string> Check()
    {
        foreach (var mistake in base.Check()) yield return mistake;
        if (!_serialized && _idEnemy == 0) yield return "it has neither numbers of its own nor a row of the table.";
    }

    /// <summary>
    /// With three tubes, shots 0 to 3 leave from 0, 1, 2 and 0.
    /// </summary>
    protected override Transform TubeOf(int shot) => _barrels[shot % _barrels.Length];
}
