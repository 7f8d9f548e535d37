namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Opens the pause of the proving ground, by its button and the back key.</summary>
public sealed class TrialMenu : Component
{
    [Setting(Required = true)] Button _pauseButton = null!;
    [Inject] readonly IScreenManager _screens;
    bool _wasCovered;

    protected override void OnCreated() => _pauseButton.OnClick.Add(Open);

    protected override void OnEnabled() => World.Input.Back += OnBack;

    protected override void OnLate() => _wasCovered = _screens.GetNumberOfScreenCurrentlyActive > 0;

    protected override void OnDisabled() => World.Input.Back -= OnBack;

    /// <summary>The key that closes the last popup does not open the next one.</summary>
    void OnBack()
    {
        if (!_wasCovered) Open();
    }

    void Open()
    {
        if (_screens.GetNumberOfScreenCurrentlyActive == 0) _screens.OpenScreen<TrialPausePresenter>().Forget(this);
    }
}
