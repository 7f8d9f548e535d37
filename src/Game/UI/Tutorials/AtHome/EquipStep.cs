using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Leads through the garage to something new, and from there into the next battle.</summary>
public abstract class EquipStep : HomeStep
{
    protected GaragePanelView Garage => Home.GetGaragePanel().Object.Get<GaragePanelView>()!;

    protected async Task GoToGarage()
    {
        await Tap(Home.GetNavigateButtonGarage());
        await Rest();
    }

    /// <summary>Fits an item of a list. One that is not there, does not fit or is fitted already is passed over.</summary>
    protected async Task Fit(IItemFinder list, int mapID)
    {
        list.MoveScrollWithMapID(mapID);
        await Rest();
        if (list.GetItemWithMapID(mapID) is not { Data.slot: < 0, IsLocked: false } cell) return;
        if (!cell.IsMenuOpen)
        {
            await Tap(cell.GetSelectButton);
            await Rest();
        }
        if (!cell.IsMenuOpen) return;
        await Tap(cell.GetDropdownButton);
        await Rest();
    }

    /// <summary>The last tap starts the battle; with it the tutorial is done, whatever the button answers.</summary>
    protected async Task GoToBattle()
    {
        await Tap(Home.GetNavigateButtonHome());
        await Rest();
        await Tap(Home.GetHomePanel().BtnPlay);
        var map = await Screen<SelectLevelPresenter>();
        var level = ChooseLevel(map);
        await Tap((UIRect)level.Transform, level.BtnLevel.Click);
        var info = await Screen<UILevelInfoPresenter>();
        PrepareFight(info);
        var fight = info.GetFightButton;
        await Tap(fight.Rect, () =>
        {
            OnSelfFinishTutorial();
            fight.Click();
        });
    }

    protected virtual SelectLevelButton ChooseLevel(SelectLevelPresenter map) => map.GetCurrentLevelButton;

    protected virtual void PrepareFight(UILevelInfoPresenter info)
    {
    }
}
