namespace Drellix.Engine.Assets;

/// <summary>A setting that names an asset without loading it.</summary>
public class AssetReference(string address)
{
    public string Address { get; } = address;

    /// <summary>What the catalogue knows it by.</summary>
    public string RuntimeKey { get; } = address.Length == 0 ? "" : AssetLocation.GuidOf(address).ToString();

    public static bool TryParse(string text, out AssetReference reference)
    {
        reference = new AssetReference(text is "none" ? "" : text);
        return true;
    }

    public override string ToString() => $"[{Address}]";
}
