/*
 * Chooses how a reward is presented and leaves the player's records alone. A single record goes by
 * its type to a window of its own or to icons that fly to a counter; an array goes to one list. A
 * vehicle that the player had before takes two steps: its window opens first, and
 * ReceiveVehiclePresenter calls ShowCompensation when it closes.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Shows the player what he was just given. The giving itself is done before.</summary>
public sealed class ReceiveResourceManager(
    IScreenManager screenManager, SignalBus signalBus, PlayerVehicleBlueprint vehicles, PlayerAttachmentBlueprint attachments, PlayerDroneBlueprint drones,
    AttachmentSO attachmentIcons, IconRollStatSO perks, DroneSO droneIcons, ItemBGSO frames)
{
    /// <param name="pos">From where icons fly to their counter, on the canvas.</param>
    /// <param name="compensate">The player had the vehicle before.</param>
    public void ShowReceive(ResourceRecord resourceRecord, Vector3 pos, bool compensate)
    {
        int id = resourceRecord.ItemID;
        switch (resourceRecord.Type)
        {
            case ResourceType.Vehicle:
                AudioManager.Play2DSfx("ui_item_unlock");
                // Fired before the window opens, since the window takes its picture from the
                // garage preview, which has to show this vehicle by then.
                signalBus.Fire(new UnlockSuccessSignal { vehicleID = id });
                screenManager.OpenScreen<ReceiveVehiclePresenter, VehicleModel>(new VehicleModel { vehicleID = id, isCompensate = compensate });
                break;
            case ResourceType.Drone:
                screenManager.OpenScreen<ReceivedItemPresenter, ReceiveItemModel>(new ReceiveItemModel
                {
                    title = ScriptLocalization.claimed_success,
                    tmpName = LocalizationManager.GetTranslation(drones[id].Name),
                    viusalImg = droneIcons.GetItemWithID(id),
                });
                break;
            case ResourceType.Attachment: ShowAttachment(id); break;
            case ResourceType.WeaponMod: screenManager.OpenScreen<ReceivedModPresenter, ReceiveModModel>(new ReceiveModModel { id = id }); break;
            // These kinds are listed so that they open nothing here and do not fall to the
            // default, which would send icons flying for them.
            case ResourceType.Weapon or ResourceType.Skin or ResourceType.Staff: break;
            default:
                // Without a FlyManager the reward is passed over silently; nothing waits for the
                // icons.
                if (FlyManager.Exists) FlyManager.Instance.ShowFlyToMeter(resourceRecord, pos);
                break;
        }
    }

    public void ShowReceive(ResourceRecord[] resourceRecords) =>
        screenManager.OpenScreen<PackageResultPresenter, GachaResultModel>(new GachaResultModel { resourceRecords = resourceRecords });

    /// <summary>What the player got in place of a vehicle that he had before.</summary>
    public void ShowCompensation(int vehicle)
    {
        // The price is read from the vehicle's blueprint and only put into words here; nothing is
        // paid out.
        string message = World.Current.Texts.Format("compensate_vehicle", UIServices.ToResourceText(vehicles[vehicle].CompensatePrice));
        screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel { title = message });
    }

    void ShowAttachment(int id)
    {
        // Takes the first level record, index 0, so perk and frame are those of an attachment that
        // has not been upgraded. The frame follows the rank of that level, while the stars come
        // from the attachment itself.
        var level = attachments[id].GetLevelRecord(0);
        int perk = (int)level.GetPerkStatType();
        screenManager.OpenScreen<ReceivedAttachmentPresenter, ReceiveItemModel>(new ReceiveItemModel
        {
            title = LocalizationManager.GetTranslation(perks.GetNameWithID(perk) ?? ""),
            viusalImg = attachmentIcons.GetItemWithID(id),
            bgImg = frames.GetAttachmentBGWithStar(level.Rank),
            star = attachments[id].Stars,
        });
    }
}
