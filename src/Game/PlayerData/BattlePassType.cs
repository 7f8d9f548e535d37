namespace Drellix.Game.PlayerData;

/// <summary>The kinds of battle pass that a player can hold.</summary>
public enum BattlePassType
{
    MainBattlePass = 0,
}
