using Drellix.Game.UI.Home.Cells;

namespace Drellix.Game.UI.Shop;

/// <summary>A text between the rows of a list.</summary>
public sealed class DescriptionRow : ListCell
{
    [Setting] TextWidget _text = null!;

    public override void SetData(IReadOnlyList<object> data, int firstIndex) => _text.Text = ((DataDescription)data[firstIndex]).description;
}
