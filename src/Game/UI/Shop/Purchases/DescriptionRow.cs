using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A text between the rows of a list.</summary>
public sealed class DescriptionRow : ListCell
{
    [Setting] TextWidget _text;

    public override void SetData(IReadOnlyList<object> data, int firstIndex) => _text.Text = ((DataDescription)data[firstIndex]).description;
}
