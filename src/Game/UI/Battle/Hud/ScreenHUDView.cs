/*
 * Adds the cards, the pause button and a clock to the stick. ScreenHUDPresenter starts the clock
 * when the view is ready, stops it at the end of the battle and then logs Duration.
 */
namespace Drellix.Game.UI.Battle;

public sealed class ScreenHUDView : StickView
{
    [Setting("Seconds from the death of a boss to the result.")] public float EndingTime { get; private set; } = 4;
    [Setting] public PlayerHUD PlayerHUD { get; private set; }
    [Setting] public Button BtnPause { get; private set; }

    bool _startCounting;

    /// <summary>Seconds of play so far.</summary>
    public float Duration { get; private set; }

    public void StartCounter()
    {
        Duration = 0;
        _startCounting = true;
    }

    /// <summary>
    /// Leaves Duration as it is, because it is read after the stop.
    /// </summary>
    public void StopCounter() => _startCounting = false;

    /// <summary>The cards stand above the stick.</summary>
    public override void ChangeSide(bool isLeft)
    {
        base.ChangeSide(isLeft);
        PlayerHUD.ChangeSide(isLeft);
    }

    protected override void OnFrame()
    {
        if (_startCounting) Duration += World.Time.Delta;
    }
}
