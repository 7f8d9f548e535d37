/*
 * Looks up which attachment a slot holds and gathers the facts that EquipmentInfo prints on its
 * card.
 */
using System.Globalization;
using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Garage.Panels;

public sealed class AttachmentKind(UserRecordManager player, PlayerAttachmentBlueprint attachments, IconRollStatSO stats) : EquipmentKind(player)
{
    public override ItemType Type => ItemType.Attachment;

    /// <summary>
    /// A slot can hold several attachments; the first one stands for it, and -1 means none.
    /// </summary>
    public override int FittedAt(int slot) => Player.GetAttachmentMapIDsAtSlot(slot) is [var first, ..] ? first : -1;

    public override ItemFacts Describe(int mapID)
    {
        // The player must own mapID, since the result is used without a null check.
        var item = Player.GetAttachmentItemByMapID(mapID)!;
        var level = attachments[item.ID].GetLevelRecord(item.Level);
        string perk = attachments[item.ID].GetPerkValue(item.Level).ToString("0.#", CultureInfo.InvariantCulture);
        // Rank counts from 0 and stars from 1, so rank 2 gives three stars.
        return new ItemFacts(item.ID, LocalizationManager.GetTranslation(attachments[item.ID].Name), item.Level,
            level.Rank + 1, $"+{perk}%", World.Current.Texts.Format("slot_x", level.Slot), stats.GetItemWithID((int)level.GetPerkStatType()));
    }
}
