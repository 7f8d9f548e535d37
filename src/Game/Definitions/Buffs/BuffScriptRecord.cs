namespace Drellix.Game.Definitions.Buffs;

/// <summary>The numbers of a condition or effect of buffs. Its class gives them their meaning.</summary>
public abstract class BuffScriptRecord
{
    public int IntValue1 { get; init; }
    public int IntValue2 { get; init; }
    public int IntValue3 { get; init; }
    public float FloatValue1 { get; init; }
    public float FloatValue2 { get; init; }
    public float FloatValue3 { get; init; }
}
