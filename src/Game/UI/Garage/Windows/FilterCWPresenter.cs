/*
 * Lets the player pick one perk, or all, as the filter for attachments. OnViewReady ties each
 * button to a perk number once, and BindData fills the buttons and marks the filter in force. A
 * tap only stores the number in _index; CachedAttachmentFilter changes when Yes is clicked.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Chooses the perk that the list of attachments shows. Yes answers once something was chosen.</summary>
[PopupInfo("FilterCW", isCloseWhenTapOutside: true)]
public sealed class FilterCWPresenter(SignalBus signalBus, IconRollStatSO statSo) : ConfirmWindowBasePresenter<FilterCWView, ConfirmWindowBaseModel>(signalBus)
{
    /// <summary>No attachment has these.</summary>
    static readonly PerkStatType[] _notOffered = [PerkStatType.DMGInit, PerkStatType.AbilityCDReductionOnKillFlat, PerkStatType.PowerUpDropRatePercent];

    /// <summary>A perk, or all of them.</summary>
    int _index;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        // The first button stands for all perks.
        for (int button = 0; button < View.ButtonFilters.Length; button++)
        {
            // Declared inside the loop so that each handler keeps its own number: button 0 gives
            // -1, button 3 gives 2.
            int perk = button - 1;
            View.ButtonFilters[button].Object.SetActive(!_notOffered.Contains((PerkStatType)perk));
            View.ButtonFilters[button].Button.OnClick.Add(() => Choose(perk));
        }
    }

    protected override void BindData(ConfirmWindowBaseModel model)
    {
        base.BindData(model);
        Show(CachedAttachmentFilter.AllPerks, "all_perks", statSo.itemAllPerks);
        for (int perk = 0; perk + 1 < View.ButtonFilters.Length; perk++) Show(perk, statSo.GetNameWithID(perk) ?? "", statSo.GetItemWithID(perk));
        // Off until Choose runs, so Yes cannot apply an _index left from an earlier binding.
        View.BtnYes!.IsOff = true;
    }

    protected override void OnClick_Yes()
    {
        if (View.BtnYes!.IsOff) return;
        // Stored before the base handles the click, so that whatever the base then calls already
        // finds the new perk.
        CachedAttachmentFilter.Current.Choose(_index);
        base.OnClick_Yes();
    }

    void Show(int perk, string term, string? icon)
    {
        // The shift by one undoes the one in OnViewReady: perk 0 is button 1.
        var button = View.ButtonFilters[perk + 1];
        button.SetText(LocalizationManager.GetTranslation(term));
        button.SetIcon(icon);
        button.SetSelected(perk == CachedAttachmentFilter.Current.PerkType);
        button.DoAnim(false);
    }

    void Choose(int perk)
    {
        _index = perk;
        View.BtnYes!.IsOff = false;
        for (int button = 0; button < View.ButtonFilters.Length; button++) View.ButtonFilters[button].DoAnim(button == perk + 1);
    }
}

public sealed class FilterCWView : ConfirmWindowBaseView
{
    [Setting] public Button CloseBtn { get; private set; }
    [Setting("All perks, then each by its number.")] public ButtonFilter[] ButtonFilters { get; private set; } = [];
}
