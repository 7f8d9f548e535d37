namespace Drellix.Game.Tests.UI.Social;

public sealed class LinkTests : TownRun
{
    const string Setting = "DRELLIX_TRIAL_ACCOUNT";

    [Fact]
    public void Only_an_account_that_is_set_up_can_be_linked_and_unlinked()
    {
        Environment.SetEnvironmentVariable(Setting, null);
        OpenHome();
        var view = Open();
        Assert.False(view.GoogleBindingBtn.Object.IsActive);
        view.CloseBtn.Click();
        Environment.SetEnvironmentVariable(Setting, "anna");
        Assert.True(Open().GoogleBindingBtn.Object.IsActive);
        view.GoogleBindingBtn.Click();
        Until(() => Player.IsBinding(AuthThirdPartyType.GooglePlayService));
        Until(() => view.UnBindInfo.Object.IsActive);
        view.UnBindBtn.Click();
        Until(() => !Player.IsBindingAny());
        Assert.True(view.BindingInfo.Object.IsActive);
    }

    BindingThirdPartyView Open()
    {
        var screens = Game.Get<IScreenManager>();
        Until(() => !screens.PresenterIsShowing<BindingThirdPartyPresenter>());
        screens.OpenScreen<BindingThirdPartyPresenter>();
        Until(() => screens.PresenterIsShowing<BindingThirdPartyPresenter>());
        return screens.GetPresenterByType<BindingThirdPartyPresenter>()!.View;
    }
}
