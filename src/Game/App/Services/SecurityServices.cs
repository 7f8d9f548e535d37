using System.Security.Cryptography;
using System.Text;

namespace Drellix.Game.App.Services;

[Coming]
public static class SecurityServices
{
    /// <summary>
    /// The SHA-256 digest of a text in lower-case hexadecimal digits. Line breaks and white space at its ends do not count,
    /// so a text keeps its digest on every system.
    /// </summary>
    public static string GetHashString(string text) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(text.Trim().Replace("\r", "").Replace("\n", ""))));
}
