using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A reward of an account level, grey until the level is reached.</summary>
public sealed class ResourceLevelBonusItem : PackageResourceItem
{
    [Setting] UIEffectGroup? _uiEffectGroup;
    [Setting("Of the amount.")] Colour _yellowColor = Colour.White;
    [Setting("Of the amount while the cell is grey.")] Colour _grayColor = Colour.White;

    public void SetGray(bool b)
    {
        _amountTMP?.Colour = b ? _grayColor : _yellowColor;
        _uiEffectGroup?.SetActive(b);
    }
}
