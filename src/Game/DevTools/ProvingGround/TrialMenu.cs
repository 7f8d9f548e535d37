namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Leads from the proving ground to the pages on which the widgets are looked at.</summary>
public sealed class TrialMenu : Component
{
    [Setting] Button _button;
    [Inject] readonly IScreenManager _screens;

    protected override void OnCreated() => _button.OnClick.Add(Open);

    void Open() => _screens.OpenScreen<TrialPausePresenter>().Forget(this);
}
