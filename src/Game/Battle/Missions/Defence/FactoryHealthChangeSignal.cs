namespace Drellix.Game.Battle.Missions.Defence;

public sealed class FactoryHealthChangeSignal
{
    /// <summary>A share, 0 to 1.</summary>
    public float healthPercent;
}
