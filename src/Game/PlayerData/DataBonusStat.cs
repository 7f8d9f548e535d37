/*
 * Pairs a buff type with its amount, as plain data.
 */
namespace Drellix.Game.PlayerData;

public sealed class DataBonusStat : Data
{
    public BuffType type;
    public float amount;
}
