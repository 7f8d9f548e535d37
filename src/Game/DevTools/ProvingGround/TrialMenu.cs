namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Opens the pause of the proving ground, by its button and the back key.</summary>
public sealed class TrialMenu : Component
{
    [Setting(Required = true)] Button _pauseButton = null!;
    [Inject] readonly IScreenManager _screens;

    protected override void OnCreated() => _pauseButton.OnClick.Add(Open);

    protected override void OnEnabled() => World.Input.Back += Open;

    protected override void OnDisabled() => World.Input.Back -= Open;

    void Open()
    {
        if (_screens.GetNumberOfScreenCurrentlyActive == 0) _screens.OpenScreen<TrialPausePresenter>().Forget(this);
    }
}
