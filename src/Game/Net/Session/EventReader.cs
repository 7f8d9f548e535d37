using System.Text.Json;

namespace Drellix.Game.Net.Session;

/// <summary>Turns the events of the game server into messages. What the game does not know or cannot read is told to nobody.</summary>
public sealed class EventReader(LogBook log)
{
    /// <summary>A server that sends nonsense must not fill the log.</summary>
    const int MostComplaints = 20;

    int _complaints;

    /// <param name="arguments">A JSON array of the event's name and its one argument.</param>
    public SCMessage? Read(ReadOnlySpan<byte> arguments)
    {
        string name = "";
        try
        {
            var reader = new Utf8JsonReader(arguments);
            reader.Read();
            reader.Read();
            name = reader.GetString() ?? "";
            reader.Read();
            if (NetworkEventSO.GetEventType(name) is not { } type) Complain(name, "is unknown");
            else if (Json.Read(ref reader, type) is SCMessage message) return message;
            else Complain(name, "is empty");
        }
        catch (Exception error) when (error is JsonException or InvalidOperationException or FormatException)
        {
            Complain(name, "cannot be read");
        }
        return null;
    }

    void Complain(string name, string fault)
    {
        const int mostLetters = 20;
        if (_complaints++ >= MostComplaints) return;
        string shortName = name.Length > mostLetters ? name[..mostLetters] : name;
        log.Write(LogLevel.Warning, $"An event of the game server {fault} and is passed over: \"{shortName}\"");
    }
}
