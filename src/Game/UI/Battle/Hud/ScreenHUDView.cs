namespace Drellix.Game.UI.Battle;

public sealed class ScreenHUDView : StickView
{
    [Setting("Seconds from the death of a boss to the result.")] float _endingTime = 4;
    [Setting] PlayerHUD _playerHUD;
    [Setting] Button _btnPause;

    bool _startCounting;

    public float EndingTime => _endingTime;

    public PlayerHUD PlayerHUD => _playerHUD;

    public Button BtnPause => _btnPause;

    /// <summary>Seconds of play so far.</summary>
    public float Duration { get; private set; }

    public void StartCounter()
    {
        Duration = 0;
        _startCounting = true;
    }

    public void StopCounter() => _startCounting = false;

    /// <summary>The cards stand above the stick.</summary>
    public override void ChangeSide(bool isLeft)
    {
        base.ChangeSide(isLeft);
        _playerHUD.ChangeSide(isLeft);
    }

    protected override void OnFrame()
    {
        if (_startCounting) Duration += World.Time.Delta;
    }
}
