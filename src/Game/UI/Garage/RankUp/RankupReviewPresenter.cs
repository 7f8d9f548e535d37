/*
 * Fills the rank-up window from the player's record and the blueprints, then hands over to the
 * view, which plays the sequence. The level is read from the record when the model is bound, while
 * both power figures and the unlocked passive come from the model. Closing reports the vehicle
 * through a signal that was prepared at binding.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Celebrates a vehicle's new star: every tenth level brings one. It can be closed once all is shown.</summary>
[PopupInfo("RankupReview", isCloseWhenTapOutside: true)]
public sealed class RankupReviewPresenter(
    SignalBus signalBus, UserRecordManager userRecordManager, PlayerVehicleBlueprint vehicleBlueprint, PlayerSkillBlueprint skills,
    VehiclePartyBuffBlueprint partyBuffs, BuffTypeSO buffTypeSo, ClassIconSO classIconSo)
    : ConfirmWindowBasePresenter<RankupReviewView, RankupReviewModel>(signalBus)
{
    readonly ClickSkillSignal _clickSkillSignal = new();

    public override bool EscapeAction() => View.CanBack;

    public override void CloseView()
    {
        // Once the status is Closed, a further call neither closes nor fires again.
        if (ScreenStatus == ScreenStatus.Closed) return;
        base.CloseView();
        SignalBus.Fire(_clickSkillSignal);
    }

    protected override void BindData(RankupReviewModel model)
    {
        base.BindData(model);
        // Of a level shortly before; it would lie over the title.
        ToastManager.Instance.Hide();
        // The id is stored in the signal that CloseView fires later. Levels count from 0, and a
        // vehicle without a record is treated as level 0.
        int vehicle = _clickSkillSignal.id = model.VehicleID, level = userRecordManager.GetVehicleItemByMapID(vehicle)?.Level ?? 0;
        var levels = vehicleBlueprint[vehicle].VehicleLevelCollection;
        View.NameTMP.Text = LocalizationManager.GetTranslation(vehicleBlueprint[vehicle].Name);
        View.LevelTMP.Text = Figures.Level(level + 1);
        // Level 10 compares entries 9 and 10; level 0 compares entry 0 with itself, as there is no
        // entry -1.
        View.ShowCapacity(levels[Math.Max(0, level - 1)].Capacity, levels[level].Capacity);
        View.ShowPassive(vehicle, model.UnlockedPassiveID, model.UnlockedPassiveID < 0 ? "" : skills.GetNamePassive(vehicle, model.UnlockedPassiveID));
        ShowPartyBuff(vehicle, level);
        View.Play(vehicle, level, model.PrePower, model.CurrentPower);
    }

    void ShowPartyBuff(int vehicle, int level)
    {
        bool isRaised = userRecordManager.IsUpgradePartyBuff(vehicle, level);
        View.UpgradePartyBuffGo.Object.SetActive(isRaised);
        if (!isRaised) return;
        int buffLevel = partyBuffs.GetLevelPartyBuff(vehicle, level);
        View.PartyBuffTMP.Text = VehicleFacts.PartyBuffText(partyBuffs, vehicle, buffLevel, buffTypeSo, classIconSo);
    }
}
