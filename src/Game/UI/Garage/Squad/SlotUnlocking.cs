using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Opens the slots of the squad, one after the other.</summary>
public sealed class SlotUnlocking(UserRecordManager player, SlotBlueprint slots, IScreenManager screenManager, Till till)
{
    /// <summary>The icon of cash in the sheet of currencies.</summary>
    const int CashSprite = 2;

    /// <summary>The slot is still locked and costs nothing any more.</summary>
    public bool IsFree(int slot) => !player.IsSlotUnlocked(slot) && player.GetMaxReachedLevel() >= slots[slot].LevelUnlock;

    /// <summary>Why the next slot can't be opened yet; null when it can.</summary>
    public string? Refusal(int slot) =>
        player.GetMaxReachedLevel() < slots[slot].LevelRequire ? World.Current.Texts.Format("unlock_slot_at_lv_x", slots[slot].LevelRequire) : null;

    /// <param name="stillLocked">The player does not want it, or can't pay.</param>
    public void Offer(int slot, Action unlocked, Action stillLocked)
    {
        int price = IsFree(slot) ? 0 : slots[slot].Cash;
        screenManager.OpenScreen<UnlockSlotPresenter, UnlockCWModel>(new UnlockCWModel
        {
            title = World.Current.Texts.Format("unlock_slot_x", slot + 1),
            unlockLv = slots[slot].LevelUnlock,
            canUnlock = player.GetCash() >= price,
            price = price > 0 ? $"{price} <sprite={CashSprite}>" : ScriptLocalization.free,
            callback = isYes =>
            {
                var cost = new ResourceRecord(ResourceType.Cash, 0, price);
                if (isYes && till.Buy([cost], "unlock_slot", null, () => player.UnlockSlot(slot))) unlocked();
                else stillLocked();
            },
        });
    }
}
