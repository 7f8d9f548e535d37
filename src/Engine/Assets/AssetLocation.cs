using System.Security.Cryptography;
using System.Text;

namespace Drellix.Engine.Assets;

/// <summary>Where one asset is found.</summary>
/// <param name="Address">Its name in content.</param>
public sealed record AssetLocation(string Address)
{
    public Guid Guid { get; } = GuidOf(Address);

    /// <summary>The same on every machine, as long as the name stays.</summary>
    public static Guid GuidOf(string address) => new(MD5.HashData(Encoding.UTF8.GetBytes(address)));
}
