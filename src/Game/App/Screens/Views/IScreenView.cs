namespace Drellix.Game.App.Screens.Views;

/// <summary>The visible half of a screen or popup.</summary>
public interface IScreenView : IUIView
{
    UIRect RectTransform { get; }

    /// <summary>True once the view has woken.</summary>
    bool IsReadyToUse { get; }

    void Open();

    void Close();

    /// <summary>Makes it invisible while its object goes on.</summary>
    void Hide();

    /// <summary>Until it opens or closes it is drawn beside the window, so that its letters and pictures are there afterwards.</summary>
    void StepAside();

    void SetPresenter(IScreenPresenter presenter);

    void DestroySelf();

    /// <summary>Whether data is filled in before the view opens instead of after it.</summary>
    bool BindViewBeforeOpen { get; }

    /// <summary>Whether its object sleeps while it is closed.</summary>
    bool SetInActiveAtClose { get; }

    event Action? ViewDidClose;

    event Action? ViewDidOpen;

    event Action? ViewDidDestroy;
}
