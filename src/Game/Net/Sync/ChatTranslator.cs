using System.Text.Json;

namespace Drellix.Game.Net.Sync;

/// <summary>
/// Asks a public translation page for a line of the chat and tells the server the result. What players write to each other is
/// never logged.
/// </summary>
/// <param name="address">Of the page; none leaves all lines as they are.</param>
public sealed class ChatTranslator(World world, Uri? address, HttpMessageHandler? handler = null)
{
    const string AnyLanguage = "auto", UnknownLanguage = "unknown";

    /// <summary>Entries of the answer: the pieces of the text, and the language that was found.</summary>
    const int Pieces = 0, Languages = 8;

    /// <summary>An entry of the pieces with fewer members is about something else.</summary>
    const int MembersOfPiece = 5;

    readonly HttpClient _client = new(handler ?? new HttpClientHandler()) { MaxResponseContentBufferSize = 1 << 20 };

    public async Task Translate(SCGoogleTranslateClient asked)
    {
        if (string.IsNullOrEmpty(asked.sourceText)) return;
        string text = "";
        string? language = "";
        try
        {
            if (address is not null) (text, language) = await Ask(asked);
        }
        catch (Exception error) when (error is HttpRequestException or JsonException or OperationCanceledException && !world.LifeToken.IsCancellationRequested)
        {
            Log.Warning($"A line of the chat cannot be translated: {error.GetType().Name}");
        }
        new CSGoogleTranslateClient(asked, text, language).Send();
    }

    public static string MakeQuery(SCGoogleTranslateClient asked)
    {
        string source = string.IsNullOrEmpty(asked.sourceLanguage) ? AnyLanguage : asked.sourceLanguage;
        return $"client=gtx&sl={Escape(source)}&tl={Escape(asked.targetLanguage)}&dt=t&q={Escape(asked.sourceText)}";

        static string Escape(string? text) => Uri.EscapeDataString(text ?? "");
    }

    /// <summary>All pieces of the text, one after the other.</summary>
    public static string GetTranslation(JsonElement answer) =>
        string.Concat(ListAt(answer, Pieces).Where(piece => IsList(piece, MembersOfPiece)).Select(piece => piece[0].ToString()));

    /// <summary>None when the page names none.</summary>
    public static string? GetDetectedSourceLanguage(JsonElement answer)
    {
        if (!IsList(answer, Languages + 1) || !IsList(answer[Languages])) return UnknownLanguage;
        var found = ListAt(answer, Languages).FirstOrDefault();
        return IsList(found, 1) ? found[0].ToString() : null;
    }

    static IEnumerable<JsonElement> ListAt(JsonElement answer, int index) =>
        IsList(answer, index + 1) && IsList(answer[index]) ? answer[index].EnumerateArray() : [];

    static bool IsList(JsonElement element, int length = 0) => element.ValueKind == JsonValueKind.Array && element.GetArrayLength() >= length;

    async Task<(string Text, string? Language)> Ask(SCGoogleTranslateClient asked)
    {
        var target = new UriBuilder(address!) { Path = "/translate_a/single", Query = MakeQuery(asked) }.Uri;
        using var response = await _client.GetAsync(target, world.LifeToken);
        if (!response.IsSuccessStatusCode) return ("", response.ReasonPhrase);
        using var answer = JsonDocument.Parse(await response.Content.ReadAsStringAsync(world.LifeToken));
        bool isNamed = asked.sourceLanguage is not (null or "" or AnyLanguage);
        return (GetTranslation(answer.RootElement), isNamed ? asked.sourceLanguage : GetDetectedSourceLanguage(answer.RootElement));
    }
}
