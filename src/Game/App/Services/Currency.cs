namespace Drellix.Game.App.Services;

/// <summary>What the currency bar, the shortage windows and flying rewards show. Numbered differently from ResourceType.</summary>
public enum Currency { Energy, Coin, Cash, Ads, Dollar, RawResource, TuningResetShard, ProcessedResource }
