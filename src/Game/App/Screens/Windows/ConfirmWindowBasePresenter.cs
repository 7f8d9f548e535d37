namespace Drellix.Game.App.Screens.Windows;

/// <summary>
/// The base of all windows that ask something. The answer is given while the window is still open, so what it opens lies on
/// top; then the window closes below it. The buttons play their own sounds.
/// </summary>
public abstract class ConfirmWindowBasePresenter<TView, TModel>(SignalBus signalBus) : BasePopupPresenter<TView, TModel>(signalBus)
    where TView : ConfirmWindowBaseView where TModel : ConfirmWindowBaseModel
{
    protected Action<bool>? _confirmActionCallback;

    public override void Dispose()
    {
        Unsubscribes();
        base.Dispose();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnYes?.OnClick.Add(() => Press(OnClick_Yes));
        View.BtnNo?.OnClick.Add(() => Press(OnClick_No));
    }

    protected override void BindData(TModel model)
    {
        if (View.TmpTitle is { } title)
        {
            title.Text = model.title;
            title.Object.SetActive(!string.IsNullOrEmpty(model.title));
        }
        _confirmActionCallback = model.callback;
    }

    protected virtual void OnClick_Yes()
    {
        if (Answer(true)) ClosePopUpManually();
    }

    protected virtual void OnClick_No()
    {
        if (Answer(false)) ClosePopUpManually();
    }

    /// <summary>For further buttons that close the window.</summary>
    protected virtual void ClosePopUpManually() => CloseView();

    protected virtual void OnCloseWindow()
    {
        Unsubscribes();
        HideView();
    }

    /// <summary>
    /// Only the first answer to a question is heard. False when it has led to the next question in this same window, which
    /// must then stay open.
    /// </summary>
    protected bool Answer(bool isYes)
    {
        var (callback, question) = (_confirmActionCallback, Model);
        _confirmActionCallback = null;
        callback?.Invoke(isYes);
        return Model == question;
    }

    /// <summary>One who taps twice must not pay twice.</summary>
    void Press(Action answer)
    {
        if (ScreenStatus == ScreenStatus.Opened) answer();
    }

    /// <summary>From now on nobody hears the answer.</summary>
    protected void Unsubscribes() => _confirmActionCallback = null;
}
