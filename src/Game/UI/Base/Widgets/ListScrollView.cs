namespace Drellix.Game.UI.Base;

/// <summary>A list with one kind of row.</summary>
public sealed class ListScrollView : ASelectScrollView
{
    [Setting("Shows the records of a row.")] ListCell _cellView;
    [Setting("Its length along the list, in canvas units.")] float cellViewSize = 80;

    /// <summary>The first one in view.</summary>
    public T? GetFirstItem<T>() where T : class => Object.GetBelow<T>();

    protected override float SizeOf(Data item) => cellViewSize;

    protected override ListCell TemplateOf(Data item) => _cellView;
}
