namespace Drellix.Game.Tests.UI.Social;

public sealed class LinkTests : TownRun
{
    [Fact]
    public void A_linked_account_can_be_unlinked()
    {
        Environment.SetEnvironmentVariable("DRELLIX_TRIAL_ACCOUNT", "anna");
        OpenHome();
        var screens = Game.Get<IScreenManager>();
        screens.OpenScreen<BindingThirdPartyPresenter>();
        Until(() => screens.PresenterIsShowing<BindingThirdPartyPresenter>());
        var view = screens.GetPresenterByType<BindingThirdPartyPresenter>()!.View;
        view.GoogleBindingBtn.Click();
        Until(() => Player.IsBinding(AuthThirdPartyType.GooglePlayService));
        Until(() => view.UnBindInfo.Object.IsActive);
        view.UnBindBtn.Click();
        Until(() => !Player.IsBindingAny());
        Assert.True(view.BindingInfo.Object.IsActive);
    }
}
