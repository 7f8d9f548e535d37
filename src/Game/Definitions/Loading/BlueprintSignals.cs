namespace Drellix.Game.Definitions.Loading;

/// <summary>Asks for all tables to be read, at the first start or again.</summary>
public sealed class LoadBlueprintDataSignal
{
    public string Url = "";
    public string Hash = "";
}

/// <summary>From 0 to 1.</summary>
public sealed class LoadBlueprintDataProgressSignal
{
    public float Percent;
}

/// <summary>All tables are filled. Whoever derives something from them does it now.</summary>
public sealed class LoadBlueprintDataSucceededSignal;

/// <summary>The tables cannot be used: the game must not go on.</summary>
public sealed class BlueprintIsDamagedSignal;
