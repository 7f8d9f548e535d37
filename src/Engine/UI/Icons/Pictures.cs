namespace Drellix.Engine.UI.Icons;

/// <summary>Pictures from outside, such as the faces of players. An image shows them by name, like an icon.</summary>
public sealed class Pictures
{
    /// <summary>No more are taken, so that a long list of people does not fill the memory.</summary>
    const int Most = 100;

    readonly Dictionary<string, byte[]> _all = [];

    /// <summary>Tells whether a file can be drawn; set by the host.</summary>
    public Func<byte[], bool> CanDraw { get; set; } = static _ => false;

    public byte[]? Find(string name) => _all.GetValueOrDefault(name);

    /// <param name="content">Of a file.</param>
    public bool TryAdd(string name, byte[] content)
    {
        if (_all.ContainsKey(name)) return true;
        if (_all.Count >= Most || !CanDraw(content)) return false;
        _all.Add(name, content);
        return true;
    }
}
