/*
 * Leads the player through fitting a first attachment: Lead opens the panel and has one selected,
 * then Fit explains the slots and the capacity and has it equipped. Lead ends the tutorial whether
 * or not anything was offered or fitted.
 */
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Fits the first attachment and tells about the room that it takes. With it in place the lesson is done.</summary>
public sealed class TutorialAttachment : EquipStep
{
    public static bool IsAnyFitted(UserRecordManager player)
    {
        // Stops at the first slot that holds something. A null list and an empty one both count as
        // nothing fitted.
        for (int slot = 0; slot < UserRecordManager.SlotCount; slot++)
            if (player.GetAttachmentMapIDsAtSlot(slot) is { Count: > 0 }) return true;
        return false;
    }

    protected override async Task Lead()
    {
        Dim(CanvasTutorials.LIGHTDARK_HOVER);
        await Rest();
        await Talk(0);
        await Tap(Garage.CarInfo.AttachmentBtn.Button);
        var panel = await Screen<AttachmentPanelPresenter>();
        if (panel.Tutorial_GetOneAttachment() is { } first)
        {
            await Talk(1, lines: 1, panel.Tutorial_GetAttachmentTable());
            Ask(1);
            await Tap(first.GetSelectButton);
            await Rest();
            await Fit(panel);
        }
        OnSelfFinishTutorial();
    }

    async Task Fit(AttachmentPanelPresenter panel)
    {
        await Talk(1, lines: 1, panel.Tutorial_GetAttachmentInfo());
        await Talk(1, lines: 1, panel.Tutorial_GetCurrentAttachmentSlotArea());
        await Talk(1, lines: 1, panel.Tutorial_GetCapacityText());
        await Talk(1, lines: 3, panel.Tutorial_GetCurrentAttachmentSlotArea());
        Ask(1);
        var equip = panel.Tutorial_GetEquipAttachmentBtn();
        await Tap(equip);
        if (!IsAnyFitted(_recordManager)) return;
        // Recorded before the remaining words, so the step already counts if they are cut short.
        _recordManager.SetCompleteStep((int)IndexOfTutorial);
        await Rest();
        await Talk(1, lines: 1);
        await Talk(1, lines: 1, panel.Tutorial_GetBonusStatsArea());
        await Talk(1, lines: 1, panel.Tutorial_GetCapacityText());
    }
}
