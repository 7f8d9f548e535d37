using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Leads through the home screen and what opens from it.</summary>
public abstract class HomeStep : GuidingStep
{
    protected HomeScreenPresenter Home => _screenManager.GetPresenterByType<HomeScreenPresenter>()!;
}
