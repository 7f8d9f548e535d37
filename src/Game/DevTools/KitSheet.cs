/*
 * Puts shared widgets into fixed states when the page starts, so that enabled, disabled, full and
 * unaffordable variants can be compared side by side. Afterwards the star button moves a count
 * that the star row and the item both draw from, so the two stay in step. Other buttons and the
 * drop-down answer with a toast, and the wait button runs a routine that fires the loading signal
 * twice, two seconds apart.
 */
using Drellix.Game.UI.Garage;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.DevTools;

/// <summary>Fills the page of shared parts, each in its states. Open it with ./play --scene KitPage.</summary>
public sealed class KitSheet : Component
{
    const int MostStars = 5, Glyphs = 56;

    [Setting] readonly StarView _rankStars;
    [Setting] readonly StarView _levelStars;
    [Setting] readonly StarViewUpgrade _newStars;
    [Setting] readonly Button _starButton;
    [Setting] readonly BaseUpgradeButton _payable;
    [Setting] readonly BaseUpgradeButton _dear;
    [Setting] readonly BaseUpgradeButton _full;
    [Setting] readonly BaseUpgradeButton _enough;
    [Setting] readonly BaseUpgradeButton _missing;
    [Setting] readonly BaseUpgradeButton _ended;
    [Setting] readonly CustomButton _active;
    [Setting] readonly CustomButton _inactive;
    [Setting] readonly CustomButton _changed;
    [Setting] readonly ButtonGroupManager _equipment;
    [Setting] readonly Label _glyphs;
    [Setting] readonly VisualItem _item;
    [Setting] readonly SliderEvolve _steps;
    [Setting] readonly LocalizeDropdown _dropDown;
    [Setting] readonly PingPongScroll _list;
    [Setting] readonly Button _waitButton;

    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly ItemBGSO _frames;
    [Inject] readonly ResourceIconSO _icons;

    /// <summary>
    /// Once the page has started, _stars stays within 1 to MostStars. _step is 0 only until the
    /// first ShowItem, then runs from 1 to 3.
    /// </summary>
    int _stars = 2, _step;

    protected override void OnStarted()
    {
        _rankStars.ShowStar(3, MostStars);
        _levelStars.ShowStarLevel(101);
        _newStars.ShowStar(_stars, MostStars);
        _starButton.OnClick.Add(AddStar);
        ShowUpgrades();
        ShowButtons();
        // Glyphs is a count, so the tags run from <sprite=0> to <sprite=55>.
        _glyphs.Text = string.Concat(Enumerable.Range(0, Glyphs).Select(number => $"<sprite={number}> "));
        _dropDown.SetUpDropdownSelectCallback(index => Say($"{index}: {_dropDown.GetOptionKey(index)}"));
        _list.Reset();
        _waitButton.OnClick.Add(() => StartRoutine(WaitAwhile()));
        ShowItem();
    }

    void ShowUpgrades()
    {
        _payable.SetText("240", isNumber: true);
        _payable.SetUpgradable(true);
        _dear.SetText("99000", isNumber: true);
        _dear.SetUpgradable(false);
        _full.SetInteractable(false);
        _full.SetMax();
        _enough.SetResourceIcon(ResourceType.PowerCell, 0);
        // The pair of numbers sets this button apart from the next: 64 covers 10 here, while 12
        // falls short of 30 there.
        _enough.SetText(10, 64);
        _missing.SetResourceIcon(ResourceType.UpgradeCircuit, 0);
        _missing.SetText(30, 12);
        _ended.SetInteractable(false);
        _ended.SetMax();
    }

    void ShowButtons()
    {
        _active.SetListener(() => Say("Its own action"));
        _active.SetBtnActive();
        _inactive.SetBtnDeActive();
        _changed.SetListener(() => Say("Its own action"));
        _changed.SetBtnChangeFunction(() => Say("Another action"));
        // Each handler captures the index of its own button, so a click chooses the button that
        // was clicked.
        _equipment.SetListener([.. _equipment.Buttons.Select((_, index) => (Action)(() => _equipment.ChooseButton(index)))]);
        _equipment.ChooseButton(0);
    }

    void AddStar()
    {
        // Counts up and wraps past the top: 2 becomes 3, and 5 becomes 5 % 5 + 1 = 1, so the row
        // is never empty.
        _stars = _stars % MostStars + 1;
        _newStars.ShowStar(_stars, MostStars);
        // The index counts from zero, so the third star is number 2. The row is redrawn first, so
        // that the star is already part of it.
        _newStars.UpgradeStar(_stars - 1);
        ShowItem();
        _item.ShowFX();
    }

    void ShowItem()
    {
        // The panel number is odd for each count of stars: 1 to 5 stars give 1, 3, 5, 7 and 9.
        _item.SetItem(_frames.GetItemEnhancePanelWithStar(_stars * 2 - 1), _icons.GetItemIcon(ItemType.Car, 0), _stars, MostStars, isUpgrade: true);
        // Steps and stores in one go, so each call moves on: 0, 1, 2, 3 lead to 1, 2, 3, 1. A
        // click on the star button therefore changes this slider too.
        _steps.SetInfo(_step = _step % 3 + 1, 3);
    }

    IEnumerator<Wait> WaitAwhile()
    {
        _signalBus.Fire(new AwaitLoadingSignal { isAwaiting = true });
        yield return Wait.RealSeconds(2);
        // isAwaiting is left at its default here, in contrast to the signal that began the wait.
        _signalBus.Fire(new AwaitLoadingSignal());
    }

    static void Say(string text) => ToastManager.Instance.ShowToast(text, ToastManager.Instance.MessageColor, 0.4f, 0.6f);
}
