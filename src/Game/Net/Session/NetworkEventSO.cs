namespace Drellix.Game.Net.Session;

/// <summary>Which class reads which event of the server: every message of the server that the game knows.</summary>
public static class NetworkEventSO
{
    static readonly Dictionary<string, Type> _evt2Type = typeof(SCMessage).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(SCMessage)) && !type.IsAbstract)
        .ToDictionary(type => ((SCMessage)Activator.CreateInstance(type)!).GetEvent());

    public static IReadOnlyDictionary<string, Type> GetEvt2Type => _evt2Type;

    /// <summary>None for an event that the game does not know.</summary>
    public static Type? GetEventType(string evt) => _evt2Type.GetValueOrDefault(evt);
}
