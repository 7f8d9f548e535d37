namespace Drellix.Game.App.Screens.Presenters;

/// <summary>A screen or popup as the screen manager handles it.</summary>
public interface IScreenPresenter : IUIPresenter, IInitializable, IDisposable
{
    /// <summary>Closes what was on top when this one opens, instead of leaving it below.</summary>
    bool IsClosePrevious { get; }

    /// <summary>A popup only covers what lies below; a screen hides it.</summary>
    bool IsPopup => false;

    ScreenStatus ScreenStatus { get; }

    void SetViewParent(Transform? parent);

    void SetModel(object? model);

    void BindData();

    void OpenView();

    /// <summary>After each request to open it, also when it was open already.</summary>
    void FirstLook();

    void CloseView();

    /// <summary>Gives way to another one that lies over it.</summary>
    void HideView();

    /// <summary>The back key, or a tap beside a popup: false to stay open.</summary>
    bool EscapeAction();

    void DestroyView();

    /// <summary>Another one opened over it.</summary>
    void OnOverlap();

    /// <summary>It is the top one again.</summary>
    void OnFocus();

    int ViewSiblingIndex { get; set; }

    /// <summary>Order of the view's node as it was made; -1 when it has none of its own.</summary>
    int OriginOrder { get; }

    int CanvasOrder { set; }
}

/// <summary>A screen that shows something it is given.</summary>
public interface IScreenPresenter<in TModel>
{
    /// <param name="model">Null to show again what it had.</param>
    void OpenView(TModel? model);
}

/// <summary>Marks what screens are opened with.</summary>
public interface IScreenModel;
