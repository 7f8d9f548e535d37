namespace Drellix.Game.UI.Battle;

/// <summary>Lets the player choose an escort for each prison that is opened.</summary>
public sealed class MinionOffer(SignalBus signalBus, IScreenManager screenManager) : IInitializable
{
    /// <summary>Seconds in which one sees the prison fall to pieces.</summary>
    const float Delay = 0.5f;

    /// <summary>Prisons opened while the popup is on its way.</summary>
    int _waiting;
    bool _isOpening;

    public void Initialize()
    {
        signalBus.Subscribe<PrisonsAheadSignal>(Prepare);
        signalBus.Subscribe<RescuedPOWSignal>(OnRescued);
    }

    /// <summary>While the squad is still landing, so that nothing holds up the fight when the first prison is open.</summary>
    void Prepare() => screenManager.PrepareScreen<UIPopUpSelectMinionPresenter>().Forget(this);

    void OnRescued()
    {
        if (LevelManager.Instance.IsOver) return;
        bool isOpen = screenManager.PresenterIsShowing<UIPopUpSelectMinionPresenter>();
        if (isOpen) screenManager.GetPresenterByType<UIPopUpSelectMinionPresenter>()!.AddSelectTimes(1);
        else if (_isOpening) _waiting++;
        else Open().Forget(this);
    }

    async Task Open()
    {
        _isOpening = true;
        await Engine.Timing.Delay.Seconds(Delay);
        if (LevelManager.Instance.IsOver) return;
        var popup = await screenManager.OpenScreen<UIPopUpSelectMinionPresenter>();
        popup?.AddSelectTimes(_waiting);
        _waiting = 0;
        _isOpening = false;
    }
}
