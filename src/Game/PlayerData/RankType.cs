using System.ComponentModel;

namespace Drellix.Game.PlayerData;

/// <summary>Ranks of staff and deployments, P standing for a plus.</summary>
public enum RankType
{
    E = 0,
    D = 1,
    C = 2,
    B = 3,
    A = 4,
    [Description("A+")] AP = 5,
    [Description("A++")] APP = 6,
    S = 7,
    [Description("S+")] SP = 8,
    [Description("S++")] SPP = 9,
}
