namespace Drellix.Game.App.Screens.Lists;

/// <summary>Asks the rows which of them shows a record, and how long it is then.</summary>
public class AdvanceScrollView : DataScrollView
{
    [Setting("A row for each kind of record.")] AdvanceCellView[] cellViewTemplates = [];

    protected override float SizeOf(Data item) => RowOf(item).CellViewSize(item);

    protected override ListCell TemplateOf(Data item) => RowOf(item);

    AdvanceCellView RowOf(Data item) =>
        Array.Find(cellViewTemplates, template => template.Type == item.TypeData)
            ?? throw new InvalidOperationException($"\"{Object.Name}\" has no row for {item.TypeData}.");
}
