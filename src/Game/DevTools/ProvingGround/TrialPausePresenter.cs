/*
 * Holds the game's time while its popup is up and gives each button its way on: back to the field,
 * to a test page or to the combat scene. BindData takes the pause and CloseView gives it back,
 * both with this presenter as the key, so the exits written here all go through CloseView.
 */
using Drellix.Game.DevTools.Samples;
using UserInfo = Drellix.Game.DevTools.Samples.UserInfo;

namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Stops the field and leads to the pages on which the widgets are looked at.</summary>
[PopupInfo("TrialPausePopup", isCloseWhenTapOutside: true)]
public sealed class TrialPausePresenter(SignalBus signalBus, IScreenManager screens, TimeWrapper time, SceneManager scenes)
    : BasePopupPresenter<TrialPauseView>(signalBus)
{
    static readonly UserInfo _driver = new() { Name = "Leilani", IsFemale = true, Age = 20, Address = "Honolulu, Hawaii" };

    public override void BindData() => time.PauseFor(this);

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.Resume.OnClick.Add(CloseView);
        // The four pages open without CloseView, so this popup's pause stays in force beneath
        // them.
        View.Widgets.OnClick.Add(() => screens.OpenScreen<TrialWidgetsPresenter>().Forget(this));
        View.List.OnClick.Add(() => screens.OpenScreen<TrialListPresenter>().Forget(this));
        View.Popups.OnClick.Add(() => screens.OpenScreen<UIPopupUserInfoPresenter, UserInfo>(_driver).Forget(this));
        View.Vehicle.OnClick.Add(() => screens.OpenScreen<TrialShowroomPresenter>().Forget(this));
        View.Combat.OnClick.Add(OpenCombat);
    }

    public override void CloseView()
    {
        base.CloseView();
        time.UnpauseFor(this);
    }

    /// <summary>Closes by itself: the back key leaves the last screen of a scene open.</summary>
    public override bool EscapeAction()
    {
        CloseView();
        return false;
    }

    void OpenCombat()
    {
        // Gives the pause back before the scene that it was taken in is left.
        CloseView();
        scenes.Load("CombatPanel");
    }
}
