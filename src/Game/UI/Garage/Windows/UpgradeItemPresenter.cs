/*
 * Plays the show after a vehicle has evolved. BindData fills the texts, tells the turntable's side
 * through EvolveSignal and starts the routine of the view. That routine sets IsSuccess at its end,
 * and EscapeAction reports it. Both buttons go through CloseView, which answers true.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Garage;

/// <summary>Shows a vehicle that has evolved. It can be closed when all is shown; then its callback gets true.</summary>
[PopupInfo("UpgradeItem", isCloseWhenTapOutside: true)]
public sealed class UpgradeItemPresenter(SignalBus signalBus) : ConfirmWindowBasePresenter<UpgradeItemView, UpgradeItemModel>(signalBus)
{
    /// <summary>How often the preview flashes.</summary>
    const int Loops = 3;

    public override bool EscapeAction() => View.IsSuccess;

    public override void OpenView()
    {
        base.OpenView();
        // Without a viewer there is no picture to take, and the rest of the window still works.
        if (!GarageViewer.Exists) return;
        GarageViewer.Instance.SetEnableView(true);
        View.ImgCar.Picture = GarageViewer.Instance.GetVisual();
    }

    public override void CloseView()
    {
        if (Answer(true)) base.CloseView();
    }

    protected override void BindData(UpgradeItemModel model)
    {
        View.TmpNameItem.Text = model.tmpName;
        View.TmpTitle?.Text = ScriptLocalization.succeed;
        View.Changes.ShowAllInfo(model.changes);
        // The base method is not called here, so the callback has to be stored by hand or the
        // opener would get no answer.
        _confirmActionCallback = model.callback;
        // Carries the same TimeToEnd that the routine waits for in two halves, so the preview and
        // the window run for the same time.
        SignalBus.Fire(new EvolveSignal { loops = Loops, newRank = model.deltaRank, duration = View.TimeToEnd, isAddStar = model.isAddStar });
        View.Play(model);
    }

    protected override void OnClick_Yes() => CloseView();

    protected override void OnClick_No() => CloseView();
}

public sealed class UpgradeItemView : ConfirmWindowBaseView
{
    [Setting] public TextWidget TmpNameItem { get; private set; }
    [Setting] StarViewUpgrade _starView;
    [Setting("Shown once it is done.")] UIRect _succeedObj;
    [Setting("Seconds until the window can be closed.")] public float TimeToEnd { get; private set; } = 2;
    [Setting] public Image ImgCar { get; private set; }
    [Setting("What is better now.")] public GroupEvolveInfos Changes { get; private set; }

    public bool IsSuccess { get; private set; }

    public void Play(UpgradeItemModel model)
    {
        // An earlier run must not go on, or it would set IsSuccess and show the button too soon.
        StopRoutines();
        StartRoutine(ShowUpgrade(model));
    }

    IEnumerator<Wait> ShowUpgrade(UpgradeItemModel model)
    {
        IsSuccess = false;
        BtnYes?.Object.Hide();
        _succeedObj.Object.Hide();
        _starView.ShowStar(model.intStar, model.maxStar);
        // With the default of 2 seconds, the star comes after 1 and the button after 2.
        yield return Wait.Seconds(TimeToEnd / 2);
        if (model.isAddStar)
        {
            // The model holds the stars from before. With 2 of them, 3 are shown and UpgradeStar
            // gets 2, the place of the third counted from 0.
            _starView.ShowStar(model.intStar + 1, model.maxStar);
            _starView.UpgradeStar(model.intStar);
        }
        _succeedObj.Object.Show();
        yield return Wait.Seconds(TimeToEnd / 2);
        IsSuccess = true;
        BtnYes?.Object.Show();
    }
}
