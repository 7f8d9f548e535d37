/*
 * Shows one TrialRecord in a list, taking its height from the record's line count and its content
 * from the data at the given index.
 */
namespace Drellix.Game.DevTools;

/// <summary>A row that is as high as its text.</summary>
public sealed class TrialRow : AdvanceCellView
{
    [Setting("Heading or Text.")] string _shows = "Text";
    [Setting("Height without any line, in canvas units.")] float _margin;
    [Setting("Height of one line.")] float _line;
    [Setting] TextWidget _number;
    [Setting] TextWidget? _text;

    public override string Type => _shows;

    /// <summary>
    /// With a margin of 10 and lines of 20, three lines give 10 + 20 * 3 = 70.
    /// </summary>
    public override float CellViewSize(Data data) => _margin + _line * ((TrialRecord)data).Lines;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        var record = (TrialRecord)data[firstIndex];
        _number.Write(record.Number);
        _text?.Text = record.Text;
    }
}
