namespace Drellix.Game.UI.Shared;

/// <summary>
/// The base of notices: panels that slide in from the side with one button. They are no part of the order of screens, so the
/// back key does not reach them. After a while a tap outside sends them away.
/// </summary>
public abstract class BaseNotifyConfirmPresenter<TNotifyView, TNotifyModel>(SignalBus signalBus) : BasePopupPresenter<TNotifyView, TNotifyModel>(signalBus)
    where TNotifyView : BaseNotifyView where TNotifyModel : NotifyModel
{
    /// <summary>Seconds for which a notice stays in any case.</summary>
    const float ReadingTime = 2;

    Action? _confirmActionCallback;
    Routine? _reading;

    /// <summary>Whether its buttons answer, and whether a tap outside does.</summary>
    bool _isShown, _isOpen;

    public override void OpenView()
    {
        View.UpdateAlpha();
        if (Model is { } model)
        {
            BindData(model);
            View.NotifyAnimation.ShowNotify(model.isTut).OnComplete(OnArrived);
        }
        else Log.Warning($"{GetType().Name} don't have Model!!! Open it with a {typeof(TNotifyModel).Name}.");
    }

    public override void FirstLook() => View.PointerOverAction = () =>
    {
        if (_isOpen) CloseView();
    };

    public override void CloseView()
    {
        Leave();
        View.NotifyAnimation.ClosePopup();
    }

    /// <summary>Whoever leaves the scene while it slides out is on another way.</summary>
    public override void Dispose()
    {
        base.Dispose();
        _confirmActionCallback = null;
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn?.OnClick.Add(OnClickCloseButton);
        View.ConfirmBtn?.OnClick.Add(OnClickConfirmButton);
    }

    protected override void BindData(TNotifyModel model)
    {
        Leave();
        _isShown = true;
        _confirmActionCallback = model.confirmAction;
        View.TmpToast.Text = model.content;
        View.TmpConfirm.Text = model.confirmText;
        SetDataNotify(model);
    }

    /// <summary>Fills what a notice has beyond its message.</summary>
    protected abstract void SetDataNotify(TNotifyModel model);

    protected virtual void OnCompleteAnimation() => _reading = View.StartRoutine(LetGo());

    /// <summary>Its scene may have been left while it slid in.</summary>
    void OnArrived()
    {
        if (View.Object.IsActive) OnCompleteAnimation();
    }

    void OnClickCloseButton()
    {
        if (_isShown) CloseView();
    }

    void OnClickConfirmButton()
    {
        if (!_isShown) return;
        Leave();
        View.NotifyAnimation.ClosePopup().OnComplete(() => _confirmActionCallback?.Invoke());
    }

    /// <summary>From now on nothing answers to it any more.</summary>
    void Leave()
    {
        _isShown = _isOpen = false;
        _reading?.Stop();
    }

    IEnumerator<Wait> LetGo()
    {
        yield return Wait.RealSeconds(ReadingTime);
        _isOpen = true;
    }
}
