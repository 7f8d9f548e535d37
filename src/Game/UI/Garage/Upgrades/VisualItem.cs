using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>An item with its frame and stars, before and after an evolution.</summary>
public sealed class VisualItem : Component
{
    [Setting("Its frame.")] Widget _iconBG;
    [Setting("Its picture.")] Image _iconImg;
    [Setting] StarView _starView;
    [Setting("Marks the star that it would gain.")] UIRect _fxStar;
    [Setting("Played when it has evolved.")] Sparks _fxUpgrade;

    /// <param name="iconBG">A style.</param>
    /// <param name="iconImg">An icon.</param>
    /// <param name="isUpgrade">The last star is new.</param>
    public void SetItem(string? iconBG, string? iconImg, int intStar, int maxStar, bool isUpgrade)
    {
        Object.SetActive(true);
        (_iconBG.Style, _iconImg.Icon) = (iconBG, iconImg);
        _starView.ShowStar(intStar, maxStar);
        _fxStar.Object.SetActive(isUpgrade);
        if (!isUpgrade || intStar < 1) return;
        _fxStar.SetParent(_starView.GetPosStar(intStar - 1), keepWorld: false);
        (_fxStar.AnchoredPosition, _fxStar.LocalRotation, _fxStar.LocalScale) = (default, Quaternion.Identity, Vector3.One);
    }

    public void HideItem() => Object.SetActive(false);

    public void ShowFX() => _fxUpgrade.Play();
}
