namespace Drellix.Game.UI.Battle;

/// <summary>Opens a battle: two doors that name it slide apart. It lies over the HUD and closes by itself.</summary>
[ScreenInfo("Intro")]
public sealed class IntroPresenter(SignalBus signalBus, GameClientTracker tracker, MissionBlueprint missions, ChapterBlueprint chapters)
    : BaseScreenPresenter<IntroView>(signalBus)
{
    public override bool IsPopup => true;

    public override void BindData()
    {
    }

    public override bool EscapeAction() => false;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        // The very first battle has no number: the first level comes after it.
        View.TmpTop.Text = SceneDirector.CurrentSceneName == SceneNames.TutorialLevel ? chapters.GetChapterName(0)
            : tracker.IsTrySomething ? ScriptLocalization.test_drive : LevelTitles.Of(tracker, missions);
        OpenView();
        View.StartRoutine(RollOut());
    }

    IEnumerator<Wait> RollOut()
    {
        yield return Wait.Seconds(View.OpenTime);
        AudioManager.Play2DSfx("rollout");
        CloseView();
    }
}

public sealed class IntroView : BaseView
{
    [Setting] public Label TmpTop { get; private set; }
    [Setting("Seconds until the doors are out of sight.")] public float OpenTime { get; private set; } = 1.2f;
}
