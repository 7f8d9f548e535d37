namespace Drellix.Game.App.Screens.Views;

/// <summary>Names the view of a screen's presenter and how it is loaded.</summary>
/// <param name="screenAssetPath">Name of the template, and of a view that stands in the scene from the start.</param>
/// <param name="injectIntoView">The view takes its services from the scene instead of the place where it hangs.</param>
/// <param name="loadByAddressable">Loaded through the asset library and released with the scene.</param>
/// <param name="showLoading">Shows the player that something is being loaded.</param>
[AttributeUsage(AttributeTargets.Class)]
public class ScreenInfoAttribute(string screenAssetPath, bool injectIntoView = false, bool loadByAddressable = false, bool showLoading = false) : Attribute
{
    public string ScreenAssetPath { get; } = screenAssetPath;

    public bool InjectIntoView { get; } = injectIntoView;

    public bool LoadByAddressable { get; } = loadByAddressable;

    public bool ShowLoading { get; } = showLoading;
}
