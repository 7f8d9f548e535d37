namespace Drellix.Game.UI.Shop;

/// <summary>An offer on a shelf for two. One that is alone there takes the place of both, and names more of what it holds.</summary>
public sealed class ShelfOffer : Component
{
    [Setting("Grows to twice the width of the offer.")] UIRect _body;
    [Setting("The goods, above the card.")] UIRect _half;
    [Setting("The goods, beside the card.")] UIRect _whole;
    [Setting("What it holds.")] Grid _lines;
    [Setting("Of the lines, in half the width.")] int _columns = 1;
    [Setting("Of the lines, while it is alone.")] int _wideColumns = 1;

    public void Stand(bool isAlone)
    {
        _body.Width = ((UIRect)Transform).Width * (isAlone ? 2 : 1);
        _half.Object.SetActive(!isAlone);
        _whole.Object.SetActive(isAlone);
        _lines.Columns = isAlone ? _wideColumns : _columns;
    }
}
