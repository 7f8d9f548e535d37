namespace Drellix.Game.App.Screens.Views;

/// <summary>The same for a popup.</summary>
/// <param name="isCloseWhenTapOutside">A tap beside the popup closes it, unless its presenter refuses.</param>
/// <param name="mustHaveBlurBackground">All below the popup is blurred and dimmed.</param>
public sealed class PopupInfoAttribute(string screenAssetPath, bool isCloseWhenTapOutside, bool injectIntoView = false,
    bool mustHaveBlurBackground = true, bool loadByAddressable = false, bool showLoading = false)
    : ScreenInfoAttribute(screenAssetPath, injectIntoView, loadByAddressable, showLoading)
{
    public bool IsCloseWhenTapOutside { get; } = isCloseWhenTapOutside;

    public bool MustHaveBlurBackground { get; } = mustHaveBlurBackground;
}
