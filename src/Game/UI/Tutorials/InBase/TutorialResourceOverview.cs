/*
 * Leads the player from the resource table to the factory and back, then hands out the amounts set
 * in _gift. Lead is one chain of awaited steps, with dialog 0 for the way in, 1 for the factory
 * and 2 for the gift. Give records the gift before its window opens, and returns once that window
 * has closed.
 */
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Shows what the base lives on and where it is made, and gives some of it. It counts as done with the gift, which nobody gets twice.</summary>
public sealed class TutorialResourceOverview : BaseStep
{
    [Setting("Fuel, common and precious metal that the player gets.")] int[] _gift = [];
    [Setting("Shows the gift while the mechanic speaks of it.")] UIRect _giftRow;
    [Setting("In the same order.")] TextWidget[] _giftAmounts = [];
    [Inject] readonly ReceiveResourceManager _receiver;

    protected override async Task Lead()
    {
        Dim(CanvasTutorials.LIGHTDARK_HOVER);
        await Rest();
        await Talk(0, lines: 2, Base.Tutorial_GetResourceTable);
        // This line stays up while Visit runs, until the tap on the building hushes it.
        Ask(0);
        await Visit(FacilityType.Factory);
        var factory = await Screen<OverviewFactoryInfoPresenter>();
        await Talk(1, lines: 1, factory.Tutorial_GetResourceTable);
        await Tap(factory.Tutorial_GetBackBtn);
        _signalBus.Fire<CloseFacilityBox>();
        Base.Tutorial_GetFocusFacility?.FocusOrigin();
        Dim(CanvasTutorials.LIGHTDARK_HOVER);
        await Rest();
        // Needs an amount widget for each entry of _gift; a missing one throws, and Perform ends
        // the lesson before anything is given.
        for (int i = 0; i < _gift.Length; i++) _giftAmounts[i].Write(_gift[i]);
        await Talk(2, lines: 1);
        _giftRow.Object.Hide();
        await Give();
        AudioManager.Play2DSfx(CanvasTutorials.NPC_SURPRISE);
        await Talk(2);
        OnSelfFinishTutorial();
    }

    async Task Give()
    {
        ResourceType[] kinds = [ResourceType.FuelResource, ResourceType.CommonMetal, ResourceType.PreciousMetal];
        ResourceRecord[] gift = [.. kinds.Zip(_gift, static (kind, amount) => new ResourceRecord(kind, 0, amount))];
        foreach (var resource in gift) _recordManager.AddResource(resource, $"tut_step_{(int)IndexOfTutorial}");
        // Set before the one Save, so that gift and completion are stored together even if the
        // window below never opens.
        _recordManager.SetCompleteStep((int)IndexOfTutorial);
        _recordManager.Save();
        _receiver.ShowReceive(gift);
        await Screen<PackageResultPresenter>();
        StepAside(true);
        await Delay.Until(() => !_screenManager.PresenterIsShowing<PackageResultPresenter>(), token: LifeToken);
        StepAside(false);
    }
}
