/*
 * Copies the first level of a node's row into fields and writes them as text on the map. SetUp has
 * to fill the fields before it calls the inherited Save, because Save runs Validate, which reads
 * them. Adding an outgoing link saves again and so rewrites the same text.
 */
using System.Globalization;

namespace Drellix.Game.DevTools.NodeMaps;

/// <summary>The first level of a tuning node, as the cells of its table have it.</summary>
public sealed class TuningNodeInfo : NodeInfo
{
    const int NoSkill = -1;

    [Setting] TextWidget idTMP;
    [Setting] TextWidget levelTMP;
    [Setting] TextWidget nodeTMP;
    [Setting] TextWidget resourceTMP;

    int _skillID = NoSkill;
    TuningNodeData[] _tuningNodeData = [];
    ResourceRecord[] _record = [];

    public int Rank { get; private set; }

    public void SetUp(VehicleTuningNodeRecord node)
    {
        // Takes the first entry by position, whatever its key is.
        var first = node.Collection.GetAt(0).Value;
        (ID, Rank) = (node.NodeID, node.Rank);
        (_skillID, _tuningNodeData, _record) = (first.PassiveID, first.NodeData, first.ResourceRecord);
        Save();
    }

    public override void Validate()
    {
        idTMP.Text = $"{ID}";
        levelTMP.Text = _skillID == NoSkill ? "" : $"SkillID: {_skillID}";
        // The invariant culture keeps a decimal point in the value; a decimal comma would look
        // like the start of another entry and make Cell add quotes.
        nodeTMP.Text = "NodeData: " + Cell(_tuningNodeData.Select(each => string.Create(CultureInfo.InvariantCulture, $"{each.NodeType}:{each.Value}")));
        resourceTMP.Text = "Resource: " + Cell(_record.Select(each => $"{each.Type}:{each.ItemID}:{each.Amount}"));
    }

    /// <summary>
    /// Joins entries as one cell of a comma-separated table: a and b become "a,b" in quotes, a
    /// single entry stays bare, and none gives an empty text.
    /// </summary>
    static string Cell(IEnumerable<string> entries)
    {
        string joined = string.Join(",", entries);
        return joined.Contains(',') ? $"\"{joined}\"" : joined;
    }
}
