using System.Security.Cryptography;
using System.Text;

namespace Drellix.Engine.Storage;

/// <summary>
/// What encrypts the saved state: a password from a setting, else the player's own random one, which is made at the first
/// start. Without it the state cannot be read, so it is kept twice, with a checksum that tells the sound copy.
/// </summary>
public sealed class StoreKey
{
    const int Length = 32, CheckLength = 8;
    const string Letters = "abcdefghijkmnopqrstuvwxyzABCDEFGHJKLMNPQRSTUVWXYZ23456789";

    readonly string[] _files;
    readonly string? _own;

    public StoreKey(string path, string? setting = null)
    {
        _files = [path, path + ".copy"];
        string[] kept = [.. _files.Select(Read).OfType<string>().Distinct()];
        _own = kept.FirstOrDefault();
        if (!string.IsNullOrEmpty(setting)) Passwords = [setting, .. kept];
        else Passwords = kept.Length > 0 ? kept : [_own = RandomNumberGenerator.GetString(Letters, Length)];
    }

    /// <summary>The first one encrypts; the others may still be needed to read. Never log them.</summary>
    public IReadOnlyList<string> Passwords { get; }

    /// <summary>Sees to it that both files are there, before a state is written that needs them. A sound key stays: a state may need it.</summary>
    public void Keep()
    {
        if (_own is null) return;
        foreach (string file in _files)
            if (Read(file) is null) SafeFile.Write(file, Encoding.ASCII.GetBytes(_own + CheckOf(_own)));
    }

    static string? Read(string path)
    {
        if (!File.Exists(path)) return null;
        string text = File.ReadAllText(path).Trim();
        return text.Length == Length + CheckLength && text[Length..] == CheckOf(text[..Length]) ? text[..Length] : null;
    }

    static string CheckOf(string key) => Convert.ToHexStringLower(SHA256.HashData(Encoding.ASCII.GetBytes(key)))[..CheckLength];
}
