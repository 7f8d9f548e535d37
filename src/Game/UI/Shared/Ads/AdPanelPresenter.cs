namespace Drellix.Game.UI.Shared;

/// <summary>Stands in for an ad: a piece of advice that closes by itself. Who leaves earlier gets nothing.</summary>
[PopupInfo("AdPanel", isCloseWhenTapOutside: false)]
public sealed class AdPanelPresenter(SignalBus signalBus, HintBlueprint hints, TimeWrapper time) : BasePopupPresenter<AdPanelView, AdModel>(signalBus)
{
    /// <summary>Seconds.</summary>
    const float Length = 4;

    Action<bool>? _closed;
    Routine? _playing;

    public override void CloseView()
    {
        base.CloseView();
        Answer(isWatched: false);
    }

    public override void Dispose()
    {
        _playing?.Stop();
        time.UnpauseFor(this);
        base.Dispose();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseButton.OnClick.Add(CloseView);
    }

    protected override void BindData(AdModel model)
    {
        Dispose();
        // A popup that opened the ad no longer holds the battle while it is covered.
        time.PauseFor(this);
        _closed = model.closed;
        View.Message.Text = hints.GetRandomHint();
        _playing = View.StartRoutine(Play());
    }

    IEnumerator<Wait> Play()
    {
        for (float watched = 0; watched < Length; watched += View.World.Time.RealDelta)
        {
            View.Progress.Value = watched / Length;
            yield return Wait.NextFrame;
        }
        base.CloseView();
        Answer(isWatched: true);
    }

    void Answer(bool isWatched)
    {
        var closed = _closed;
        _closed = null;
        closed?.Invoke(isWatched);
    }
}
