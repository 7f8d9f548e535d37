namespace Drellix.Game.PlayerData;

/// <summary>Ranks of staff and deployments, P standing for a plus.</summary>
public enum RankType
{
    E = 0,
    D = 1,
    C = 2,
    B = 3,
    A = 4,
    AP = 5,
    APP = 6,
    S = 7,
    SP = 8,
    SPP = 9,
}
