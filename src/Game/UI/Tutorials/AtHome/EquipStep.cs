using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Garage;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Leads through the garage to something new, and from there into the next battle.</summary>
public abstract class EquipStep : HomeStep
{
    /// <summary>He has been led there before: the guide walks ahead, and only what is new waits for his tap.</summary>
    protected virtual bool KnowsTheWay => false;

    protected GaragePanelView Garage => Home.GetGaragePanel().Object.Get<GaragePanelView>()!;

    protected async Task GoToGarage()
    {
        // A quick finger may have opened something over home just before the dark came.
        if (_screenManager.CurrentScreen != Home) _screenManager.CloseCurrentScreen();
        await Go(Home.GetNavigateButtonGarage());
        await Rest();
    }

    /// <summary>Fits an item of a list. One that is not there, does not fit or is fitted already is passed over.</summary>
    protected async Task Fit(IItemFinder list, int mapID)
    {
        list.MoveScrollWithMapID(mapID);
        await Rest();
        if (list.GetItemWithMapID(mapID) is not { Data.slot: < 0, IsLocked: false } cell) return;
        if (list.GetFitButton(mapID) is null)
        {
            await Tap(cell.GetSelectButton);
            await Rest();
        }
        if (list.GetFitButton(mapID) is not { } fit) return;
        await Tap(fit);
        await Rest();
    }

    /// <summary>The last tap starts the battle; with it the tutorial is done, whatever the button answers.</summary>
    protected async Task GoToBattle()
    {
        await Go(Home.GetNavigateButtonHome());
        await Rest();
        await Go(Home.GetHomePanel().BtnPlay);
        var map = await Screen<SelectLevelPresenter>();
        var level = ChooseLevel(map);
        await Go((UIRect)level.Transform, level.BtnLevel.Click);
        var info = await Screen<UILevelInfoPresenter>();
        PrepareFight(info);
        var fight = info.GetFightButton;
        await Tap(fight.Rect, () =>
        {
            OnSelfFinishTutorial();
            fight.Click();
        });
    }

    protected Task Go(Button control) => Go(control.Rect, control.Click);

    Task Go(UIRect control, Action act) => KnowsTheWay ? Press(control, act) : Tap(control, act);

    protected virtual SelectLevelButton ChooseLevel(SelectLevelPresenter map) => map.GetCurrentLevelButton;

    protected virtual void PrepareFight(UILevelInfoPresenter info)
    {
    }
}
