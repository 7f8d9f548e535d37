namespace Drellix.Game.App.Services;

/// <summary>Writes versions without dots: a marker of three characters stands in place of each, and at the end.</summary>
public static class SimpleEncode
{
    const int MarkerLength = 3;

    /// <summary>The version of this build, as a server is told that knows no other token for it.</summary>
    public static readonly string EncodedVer = Encode(typeof(SimpleEncode).Assembly.GetName().Version!.ToString(3), "-v-");

    public static string Encode(string text, string marker) => text.Replace(".", marker) + marker;

    /// <summary>Empty for a text that holds no more than a marker.</summary>
    public static string Decode(string encoded) => encoded.Length <= MarkerLength
        ? ""
        : string.Join('.', encoded.Split(encoded[^MarkerLength..], StringSplitOptions.RemoveEmptyEntries));
}
