namespace Drellix.Game.PlayerData;

/// <summary>One reward, cost or grant. In a table cell it is written Type:ItemID:Amount or Type:ItemID:Amount:Level.</summary>
public record struct ResourceRecord(ResourceType Type, int ItemID, int Amount, int Level = 0);
