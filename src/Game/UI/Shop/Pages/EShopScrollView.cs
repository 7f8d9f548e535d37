/*
 * Gives all rows of the scroll view the same template and height, whatever data they hold.
 */
namespace Drellix.Game.UI.Shop;

/// <summary>Products in a grid.</summary>
public sealed class EShopScrollView : DataScrollView
{
    [Setting("A row with its products.")] ListCell cellViewPrefab;
    [Setting("Its height in canvas units.")] float cellViewSize = 360;

    protected override float SizeOf(Data item) => cellViewSize;

    protected override ListCell TemplateOf(Data item) => cellViewPrefab;
}
