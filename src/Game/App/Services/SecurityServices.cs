using System.Security.Cryptography;
using System.Text;

namespace Drellix.Game.App.Services;

/// <summary>SHA-256 digests, written as lower-case hexadecimal digits.</summary>
public static class SecurityServices
{
    /// <summary>Line breaks and white space at the ends do not count, so a text keeps its digest on every system.</summary>
    public static byte[] GetHash(string text) => SHA256.HashData(Encoding.UTF8.GetBytes(text.Trim().Replace("\r", "").Replace("\n", "")));

    public static string GetHashString(string text) => Convert.ToHexStringLower(GetHash(text));

    /// <summary>Of the bytes as they are; empty when the file cannot be read.</summary>
    public static string GetHashFromFile(string path)
    {
        try
        {
            using var file = File.OpenRead(path);
            return Convert.ToHexStringLower(SHA256.HashData(file));
        }
        catch (Exception error)
        {
            Log.Error(error, path);
            return "";
        }
    }
}
