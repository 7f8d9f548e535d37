/*
 * Fills the resource popup from a model and turns its buttons into navigation. BindData stores the
 * type, and the captions, GoTo and ExtraGoto branch on it later, so a type added in one place
 * needs a matching case in the others. Both ways to the shop end in GoToShop, which fires a pair
 * of signals.
 */
using System.Globalization;
using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Shared;

/// <summary>Tells what a resource is, how much of it the player has, and leads to where there is more.</summary>
[PopupInfo("ResourceInfo", isCloseWhenTapOutside: true)]
public sealed class ResourceInfoPresenter(
    SignalBus signalBus, UserRecordManager userRecordManager, IScreenManager screenManager, ResourceIconSO resourceIconSo, ResourceItemBlueprint descriptions)
    : BasePopupPresenter<ResourceInfoView, InfoResourceModel>(signalBus)
{
    /// <summary>Where the shop has its special resources.</summary>
    const int SpecialShop = 5;

    /// <summary>
    /// One instance is reused: BindData writes the type into it, so GoToShop sends the type that
    /// was bound last.
    /// </summary>
    readonly NotEnoughResourceSignal _notEnoughResourceSignal = new();

    ResourceType _type;

    /// <summary>Nowhere else do people come as quickly.</summary>
    bool HasFreePeople => userRecordManager.IsOpen(Feature.Gacha) && userRecordManager.GetStaffFreeSpins() >= GachaDraws.FreeStaffSpins;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CancelBtn.OnClick.Add(CloseView);
        View.GoToBtn.OnClick.Add(GoTo);
        View.GoTo1Btn.OnClick.Add(ExtraGoto);
    }

    protected override void BindData(InfoResourceModel model)
    {
        // Has to come before SetTextGoTo, which reads _type. The same assignment prepares the
        // signal for the shop.
        _type = _notEnoughResourceSignal.Type = model.type;
        SetTextGoTo();
        View.Icon.Icon = resourceIconSo.GetResourceIcon(_type, model.ID);
        View.NameTMP.Text = resourceIconSo.GetResourceName(_type, model.ID) ?? "";
        View.AmountTMP.Text = userRecordManager.GetResourceWithType(_type, model.ID).ToString(CultureInfo.InvariantCulture);
        // The label is optional. A type without a description gets an empty text, so that the text
        // of an earlier resource doesn't stay.
        View.DescriptionTMP?.Text = descriptions.ContainsKey(_type) ? descriptions.GetDescription(_type) : "";
    }

    /// <summary>
    /// Picks translation keys by type; a null second key means that there is no second button.
    /// EvoEngine has "shop" as its second, so GoTo1Btn shows and the cancel button hides. Blueprint
    /// has none, so GoTo1Btn hides and cancel shows.
    /// </summary>
    void SetTextGoTo()
    {
        var (caption, second) = _type switch
        {
            ResourceType.RawFuel or ResourceType.RawCMetal or ResourceType.RawPMetal => ("go_to_resource_mission", null),
            ResourceType.WeaponShard or ResourceType.DroneShard or ResourceType.AttachmentShard => ("go_to_equipment_supply", null),
            ResourceType.Blueprint => ("go_to_vehicle_supply", null),
            ResourceType.EvoEngine => ("go_to_evo_mission", "shop"),
            ResourceType.TuningKit => ("go_to_tuning_mission", null),
            ResourceType.Staff => ("goto_campaign", HasFreePeople ? "go_to_free_people" : "go_to_rescue_mission"),
            ResourceType.PowerCell or ResourceType.UpgradeCircuit => ("shop", null),
            _ => ("confirm", (string?)null),
        };
        View.GoToTMP.Text = LocalizationManager.GetTranslation(caption);
        View.GoTo1TMP.Text = second is null ? "" : LocalizationManager.GetTranslation(second);
        View.GoTo1Btn.Object.SetActive(second is not null);
        // A "confirm" button only closes the popup, so cancel beside it is left out, except for
        // the three types named here. They fall into the default case above and still keep both
        // buttons.
        bool canCancel = caption != "confirm" || _type is ResourceType.TuningReset or ResourceType.MetalAlloy or ResourceType.LimitBreakHammer;
        View.CancelBtn.Object.SetActive(second is null && canCancel);
        View.OwnedObj.Object.SetActive(_type != ResourceType.Staff);
    }

    void GoTo()
    {
        // Types without a case below are only closed, which is what their "confirm" caption stands
        // for.
        CloseView();
        switch (_type)
        {
            case ResourceType.Staff: screenManager.OpenScreen<SelectLevelPresenter>(); break;
            case ResourceType.PowerCell: GoToShop(); break;
            case ResourceType.UpgradeCircuit:
                // Any screen other than home is closed before the shop signals go out; PowerCell
                // skips this step.
                if (screenManager.CurrentScreen is not HomeScreenPresenter) screenManager.CloseCurrentScreen();
                GoToShop();
                break;
            case ResourceType.RawFuel or ResourceType.RawCMetal or ResourceType.RawPMetal or ResourceType.EvoEngine or ResourceType.TuningKit:
                screenManager.OpenScreen<MissionPanelPresenter>();
                break;
            case ResourceType.WeaponShard or ResourceType.DroneShard or ResourceType.AttachmentShard or ResourceType.Blueprint:
                screenManager.OpenScreen<GachaPanelPresenter>();
                break;
        }
    }

    void ExtraGoto()
    {
        CloseView();
        // Follows the second captions: EvoEngine leads to the shop, and Staff to the gacha panel
        // if there are enough free spins, else to the missions. Other types have this button
        // hidden.
        if (_type == ResourceType.EvoEngine) GoToShop();
        else if (_type == ResourceType.Staff && HasFreePeople) screenManager.OpenScreen<GachaPanelPresenter>();
        else if (_type == ResourceType.Staff) screenManager.OpenScreen<MissionPanelPresenter>();
    }

    /// <summary>
    /// Needs a bound model, since the first signal carries the resource type from BindData. The
    /// second one asks for the shop tab and its special section.
    /// </summary>
    void GoToShop()
    {
        SignalBus.Fire(_notEnoughResourceSignal);
        SignalBus.Fire(new ChangeTabSignal { targetTab = NavigateBtnEnum.Shop, tab = SpecialShop });
    }
}
