/*
 * Adds one public flag, isTakeDamage, to what ADeBuffStat already holds.
 */
namespace Drellix.Game.Battle.Level;

public sealed class ToxicGasStat : ADeBuffStat
{
    public bool isTakeDamage;
}
