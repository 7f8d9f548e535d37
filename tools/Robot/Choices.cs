using Drellix.Engine.UI.Widgets;
using Drellix.Game.App.Screens;
using Drellix.Game.UI.Battle;

namespace Drellix.Robot;

/// <summary>Answers the windows that stop a battle: it takes the first escort on offer and watches no ads.</summary>
sealed class Choices(World world)
{
    readonly IScreenManager _screens = world.Project.Resolve<IScreenManager>();

    /// <returns>Whether the battle stands still.</returns>
    public bool Answer()
    {
        if (world.Time.Scale > 0) return false;
        if (_screens.PresenterIsShowing<UIPopUpSelectMinionPresenter>())
            _screens.GetPresenterByType<UIPopUpSelectMinionPresenter>()!.View.SelectItems[0].Object.GetBelow<Button>()!.Click();
        else if (_screens.PresenterIsShowing<UIPopupAdsInGame>()) _screens.GetPresenterByType<UIPopupAdsInGame>()!.View.BtnClose.Click();
        return true;
    }
}
