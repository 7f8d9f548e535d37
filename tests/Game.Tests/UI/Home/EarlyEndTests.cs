/*
 * Disposes a home screen presenter right after its creation, which must not throw.
 */
namespace Drellix.Game.Tests.UI.Home;

public sealed class EarlyEndTests : HomeRun
{
    [Fact]
    public void A_screen_may_end_before_its_view_exists()
    {
        OpenHome();
        IScreenPresenter screen = Game.World.Scenes.Active.Container.Create<HomeScreenPresenter>();
        screen.Dispose();
    }
}
