namespace Drellix.Game.App.Screens;

/// <summary>A scene is about to be loaded: all screens of the present one end.</summary>
public sealed class StartLoadingNewSceneSignal;

/// <summary>The new scene stands, and what the old one used is released.</summary>
public sealed class FinishLoadingNewSceneSignal;

/// <summary>A screen or popup has opened.</summary>
public sealed class ScreenShowSignal
{
    public IScreenPresenter ScreenPresenter = null!;
}

/// <summary>A screen or popup has closed. Being covered by another one is no closing.</summary>
public sealed class ScreenHideSignal
{
    public IScreenPresenter ScreenPresenter = null!;
}

/// <summary>The presenter of a view that stands in the scene from the start was made.</summary>
public sealed class ManualInitScreenSignal
{
    public IScreenPresenter ScreenPresenter = null!;
}

/// <summary>The view of a screen was destroyed.</summary>
public sealed class ScreenSelfDestroyedSignal
{
    public IScreenPresenter ScreenPresenter = null!;
}

/// <summary>Switches the back key for screens off and on.</summary>
public sealed class ForceScreenEscapableSignal
{
    public bool Escapable;
}

/// <summary>The view of a popup has opened, perhaps again.</summary>
public sealed class PopupShowedSignal
{
    public IScreenPresenter ScreenPresenter = null!;
}

/// <summary>The view of a popup has closed or was destroyed.</summary>
public sealed class PopupHiddenSignal
{
    public IScreenPresenter ScreenPresenter = null!;
}

/// <summary>The open popup needs no ground any more: what lies below it shall be seen clearly.</summary>
public sealed class PopupLeavesGroundSignal;

/// <summary>The blurred ground lies below the newest popup.</summary>
public sealed class PopupBlurBgShowedSignal;

public enum TypeLoading
{
    Vehicle = 0,
    Popup = 1,
}

/// <summary>Something that the player waits for is being loaded, or has been.</summary>
public sealed class LoadAddressableSignal
{
    public bool isSuccess;
    public TypeLoading type;
}
