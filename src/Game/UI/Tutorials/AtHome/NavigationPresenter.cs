namespace Drellix.Game.UI.Tutorials;

/// <summary>
/// Waits at home for a player whom a tutorial has led there. It writes that down and begins the next tutorial, then it is
/// gone; nobody has to tap anything.
/// </summary>
public abstract class NavigationPresenter<TView>(SignalBus signalBus, UserRecordManager player, TutorialIndex navigation, TutorialIndex next)
    : BasePopupPresenter<TView>(signalBus) where TView : NavigationView
{
    protected UserRecordManager Player => player;

    public override void BindData() => View.StartRoutine(CloseSoon());

    public override bool EscapeAction() => false;

    public override void CloseView()
    {
        base.CloseView();
        if (player.GetTutorialState((int)next)) return;
        player.SetCompleteStep((int)navigation);
        player.Save();
        BeginNext();
    }

    protected virtual void BeginNext() => SignalBus.Fire(new TutorialStartSignal { tutorialIndex = next });

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnClose.OnClick.Add(CloseView);
    }

    IEnumerator<Wait> CloseSoon()
    {
        yield return Wait.NextFrame;
        View.BtnClose.OnClick.Run();
    }
}

public abstract class NavigationView : BaseView
{
    [Setting] public Button BtnClose { get; private set; }
}
