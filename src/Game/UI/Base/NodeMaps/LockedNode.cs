using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Tells why a node of a map is still locked.</summary>
public static class LockedNode
{
    const string MetColour = "D7FF78";

    /// <summary>The nodes that must come first, each on a line of its own.</summary>
    public static string Describe(IEnumerable<(string Name, bool IsMet)> nodes)
    {
        var lines = nodes.Select(node => $"<color=#{(node.IsMet ? MetColour : TextColours.Bad)}>\n{node.Name}</color>");
        return string.Format(ScriptLocalization.this_node_locked, string.Join(",", lines));
    }
}
