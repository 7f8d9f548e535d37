using System.Security.Cryptography;
using System.Text;

namespace Drellix.Engine.Storage;

/// <summary>A player's own random password, made at the first start. Without it the saved state cannot be read, so it is kept twice.</summary>
public static class KeyFile
{
    const int Length = 32;
    const string Letters = "abcdefghijkmnopqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    public static string ReadOrMake(string path)
    {
        string copy = path + ".copy";
        string key = Read(path) ?? Read(copy) ?? RandomNumberGenerator.GetString(Letters, Length);
        foreach (string file in new[] { path, copy })
            if (Read(file) != key) SafeFile.Write(file, Encoding.ASCII.GetBytes(key));
        return key;
    }

    static string? Read(string path)
    {
        if (!File.Exists(path)) return null;
        string text = File.ReadAllText(path).Trim();
        return text.Length == Length && text.All(char.IsAsciiLetterOrDigit) ? text : null;
    }
}
