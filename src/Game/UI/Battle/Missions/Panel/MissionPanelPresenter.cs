using Drellix.Game.UI.Base;
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Battle;

/// <summary>The missions, where one comes to them from elsewhere than their tab.</summary>
[ScreenInfo("MissionPanel", injectIntoView: true)]
public sealed class MissionPanelPresenter(SignalBus signalBus, IScreenManager screenManager, UserRecordManager player)
    : BaseScreenPresenter<MissionPanelView, MissionModel>(signalBus)
{
    public override void OpenView()
    {
        Model ??= new MissionModel();
        base.OpenView();
    }

    /// <summary>Only the button leads back.</summary>
    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BackBtn.OnClick.Add(OnClick_BackBtn);
    }

    /// <summary>The mission opens once, not again when its window closes. Who comes for the first time hears what they are for.</summary>
    protected override void BindData(MissionModel screenModel)
    {
        Listen<ChangeTabSignal>(ClosePopUpManually);
        if (screenModel.Tab >= 0) View.Missions.Open(screenModel.Tab);
        else if (player.IsOpen(Feature.Missions)) SignalBus.Fire(new TutorialStartSignal { tutorialIndex = TutorialIndex.MissionIntro });
        screenModel.Tab = MissionModel.NoMission;
    }

    void OnClick_BackBtn()
    {
        UIServices.PlaySoundClick();
        ClosePopUpManually();
    }

    /// <summary>The valley may have made room. Below another screen it goes on doing so.</summary>
    void ClosePopUpManually()
    {
        CloseView();
        if (screenManager.PresenterIsShowing<HomeScreenPresenter>()) SignalBus.Fire(new ChangeStateBasementArea { isHide = false });
    }
}

public sealed class MissionPanelView : BaseView
{
    [Setting] public Button BackBtn { get; private set; }
    [Setting] public MissionCards Missions { get; private set; }
}
