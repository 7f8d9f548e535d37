namespace Drellix.GameServer;

/// <summary>What goes wrong, until it is set back.</summary>
public sealed class Faults
{
    /// <summary>Milliseconds before each message.</summary>
    public volatile int Delay;

    /// <summary>No new connections.</summary>
    public volatile bool Refuses;

    /// <summary>Hears everything and says nothing.</summary>
    public volatile bool IsMute;

    /// <summary>Spoils some answers.</summary>
    public volatile Spoiler? Spoiler;
}

/// <summary>What no server should send.</summary>
public static class Rubbish
{
    static readonly string _long = new('x', 1_000_000);

    /// <summary>What stands before the text of an event.</summary>
    const string EventMark = "42";

    internal static readonly string[] Texts =
    [
        "", "4", "42", "hello", "9", "42{}", "42[", "42[]", "42[1,2]", "42[null]", """42["s1.0"]""", """42["s1.0",null]""", """42["s1.0",7]""",
        """42["s99.1",{"a":1}]""", """42["s14.0",{"v":"many"}]""", """42["s14.0",{"v":99999999999999999999}]""", """42["s14.0",{"v":2000000000}]""",
        """42["s1.1",{"n":{"d":{"r1":{"g":[]}}}}]""", """42["s1.1",{"n":{},"c":200}]""", """42["s9.0",{}]""", """42["s9.0",{"ts":999999999999999}]""",
        """42["s15.3",{"t":-5}]""", """42["s10.3",{"m":{"c2":[null]}}]""", """42["s10.3",{}]""", """45-["s1.0",{"_placeholder":true,"num":0}]""",
        $$"""42["{{_long}}",{}]""", $$$"""42["s10.3",{"m":{"n":"{{{_long}}}"}}]""",
    ];

    /// <summary>Those that reach the game as events of its server.</summary>
    public static string[] Events { get; } =
        [.. Texts.Where(static text => text.StartsWith(EventMark, StringComparison.Ordinal)).Select(static text => text[EventMark.Length..])];
}
