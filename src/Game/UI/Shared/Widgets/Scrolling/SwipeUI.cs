/*
 * Links a pager with its buttons and dots. Taps and calls from code go through Turn, which sets a
 * flag while the page changes; OnPage always redraws the marks but raises onChangeTabAction only
 * without that flag. So a tap on a page button isn't reported either.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Pages to swipe through, with a button for each of them.</summary>
public sealed class SwipeUI : Component
{
    [Setting("Left out, the ones on its own node.")] Pages? _pages;
    [Setting("One for each page; may be missing.")] Button[] _buttons = [];
    [Setting("Dots that show the page; may be missing.")] ScrollBarVisual? _dots;

    /// <summary>
    /// True while Turn runs, which mutes the event for an OnPage raised within that call.
    /// </summary>
    bool _isTold;

    /// <summary>A finger brought another page.</summary>
    public event Action<int>? onChangeTabAction;

    public int CurrentTab => Pages.Page;

    Pages Pages => _pages ??= Get<Pages>()!;

    /// <summary>
    /// A button that isn't in the list gives -1, which the other overload ignores.
    /// </summary>
    public void WhichBtnClicked(Button button) => WhichBtnClicked(Array.IndexOf(_buttons, button));

    public void WhichBtnClicked(int tab)
    {
        if (tab >= 0) Turn(() => Pages.Turn(tab));
    }

    /// <summary>
    /// On page 0 this asks for -1, so nothing happens.
    /// </summary>
    public void PreviousTab() => WhichBtnClicked(CurrentTab - 1);

    public void NextTab() => WhichBtnClicked(CurrentTab + 1);

    public void ResetToFirstTab() => Turn(() => Pages.Page = 0);

    protected override void OnCreated()
    {
        Pages.OnPage.Add(OnPage);
        foreach (var button in _buttons) button.OnClick.Add(() => WhichBtnClicked(button));
    }

    protected override void OnEnabled()
    {
        ResetToFirstTab();
        // Called directly as well, so the marks are right even if setting page 0 raises no OnPage.
        ShowPage();
    }

    /// <summary>Whoever turns the page from code knows it.</summary>
    void Turn(Action turn)
    {
        _isTold = true;
        turn();
        _isTold = false;
    }

    void OnPage()
    {
        ShowPage();
        if (!_isTold) onChangeTabAction?.Invoke(CurrentTab);
    }

    void ShowPage()
    {
        _dots?.ChooseTab(CurrentTab);
        for (int i = 0; i < _buttons.Length; i++) _buttons[i].Chosen = i == CurrentTab;
    }
}
