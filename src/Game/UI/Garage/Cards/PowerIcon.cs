namespace Drellix.Game.UI.Garage;

/// <summary>Tells how much stronger or weaker an item is than the one that is fitted.</summary>
public sealed class PowerIcon : Component
{
    [Setting] TextWidget _powerTMP;
    [Setting] Widget _bgImage;
    [Setting("Points up; it is turned around for a weaker item.")] Image _arrow;
    [Setting("Of number and arrow.")] Paint _colorUp = Colour.White;
    [Setting("Of number and arrow.")] Paint _colorDown = Colour.White;
    [Setting("Of the badge.", Names = "Style")] string _imageUp = "stronger";
    [Setting("Of the badge.", Names = "Style")] string _imageDown = "weaker";

    public void SetActive(bool on) => Object.SetActive(on);

    /// <summary>Equal items need no badge.</summary>
    public void SetText(int percent, bool isUp)
    {
        SetActive(percent != 0);
        _bgImage.Style = isUp ? _imageUp : _imageDown;
        _powerTMP.Colour = _arrow.Colour = isUp ? _colorUp : _colorDown;
        _arrow.Rect.LocalEuler = new Vector3(0, 0, isUp ? 0 : 180);
        _powerTMP.WriteShare(percent, isUp ? "+" : "-");
    }
}
