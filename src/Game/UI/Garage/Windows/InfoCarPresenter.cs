/*
 * Fills the window about one vehicle from its blueprint row, the player's record and the squad's
 * buffs. BindData settles the level first, because the stats, the stars and the party buff all
 * depend on it. ShowStats then combines tuning, fitted parts and external buffs in a fixed order.
 * The picture is tied to the turntable once, in OnViewReady, and is not chosen by the model.
 */
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>All about one vehicle, owned or not. The picture shows whatever stands on the turntable: who opens it puts the vehicle there.</summary>
[PopupInfo("InfoCar", isCloseWhenTapOutside: true)]
public sealed class InfoCarPresenter(
    SignalBus signalBus, PlayerVehicleBlueprint playerVehicleBlueprint, UserRecordManager userRecordManager, SquadStats squadStats,
    VehicleTuningBlueprint tuningBlueprint, ClassIconSO classIconSo, BuffTypeSO buffTypeSo, VehiclePartyBuffBlueprint partyBuffs,
    TestDrive testDrive)
    : ConfirmWindowBasePresenter<InfoCarView, InfoCarModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(ClosePopUpManually);
        // The model is read at the click, so this one handler serves whichever vehicle is bound by
        // then.
        View.TryBtn.OnClick.Add(() => testDrive.Begin(Model!.vehicleID));
        View.ImgCar.Picture = GarageViewer.Instance.GetVisual();
    }

    protected override void BindData(InfoCarModel model)
    {
        base.BindData(model);
        View.TmpTitle?.Text = ScriptLocalization.information;
        View.TmpTitle?.Object.Show();
        GarageViewer.Instance.SetEnableView(true);
        int id = model.vehicleID;
        var row = playerVehicleBlueprint[id];
        // A vehicle that the player does not own has no record and is shown at its starting level.
        int level = userRecordManager.GetVehicleItemByMapID(id)?.Level ?? row.StartingLevel;
        View.ClassIcon.Icon = classIconSo.GetClassIconWithType((int)row.Class);
        View.DmgClassIcon.Icon = classIconSo.GetDMGClassIconWithType(row.DamageClass);
        View.TmpName.Text = LocalizationManager.GetTranslation(row.Name);
        View.TmpPower.Text = VehicleFacts.PowerText(squadStats, id);
        VehicleFacts.ShowLevel(level, View.TmpLevel, View.LevelSlider, View.StarView);
        ShowStats(id, row.GetLevelRecord(level));
        ShowPartyBuff(id, partyBuffs.GetLevelPartyBuff(id, level));
    }

    void ShowStats(int id, PlayerVehicleLevelRecord level)
    {
        // Indexed by BuffType, in percent. Without a record the list of nodes is empty.
        float[] buffs = tuningBlueprint.GetBuffList(id, userRecordManager.GetVehicleItemByMapID(id)?.ListNode ?? []);
        float[] external = squadStats.GetAllExternalBuff();
        float externalAttack = external[(int)BuffType.Attack];
        // What is fitted raises the gun and the ramming. The drone has only the tuning.
        float droneAttack = squadStats.CalculateDroneAtk(id, 0, buffs[(int)BuffType.Attack], 0, externalAttack, out _);
        // This changes buffs in place. The drone's attack has to be worked out before it, while
        // ramming, health and defence come after it to include what is fitted.
        squadStats.UpdateBuffListByRollStats(buffs, id, out float defFlat);
        // Only the contact damage is wanted from this second call; its result, the drone's attack,
        // is dropped.
        squadStats.CalculateDroneAtk(id, level.ContactDamage, buffs[(int)BuffType.Attack], 0, externalAttack, out float contact);
        View.AtkInfo.Show($"{squadStats.GetTemporaryDPSOfVehicle(id)}");
        View.DroneAtkInfo.Show($"{droneAttack:F0}");
        if (droneAttack == 0) View.DroneAtkInfo.Hide();
        View.HpInfo.Show($"{Raise(level.GetHP(), BuffType.Health):F0}");
        // The flat bonus is added first, so the percentages raise it too.
        View.DefInfo.Show($"{Raise(level.Def + defFlat, BuffType.Def):F0}");
        View.CapacityInfo.Show($"{level.Capacity}");
        View.ContactDmgInfo.Show($"{contact:F0}");

        // The two percentages multiply and are not summed: 1000 with 10 of its own and 20 external
        // gives 1000 * 1.1 * 1.2 = 1320.
        float Raise(float value, BuffType type) => value * (1 + buffs[(int)type] / 100) * (1 + external[(int)type] / 100);
    }

    void ShowPartyBuff(int id, int level)
    {
        // Hidden first, so that a level below 0 leaves no buff of an earlier vehicle on show.
        View.BuffInfo.Hide();
        if (level >= 0) View.BuffInfo.Show(VehicleFacts.PartyBuffText(partyBuffs, id, level, buffTypeSo, classIconSo));
    }
}
