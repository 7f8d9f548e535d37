using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Battle;

/// <summary>The map of the campaign. It opens at the level that matters: the newest one, or the one just played.</summary>
[ScreenInfo("SelectLevelPanel")]
public sealed class SelectLevelPresenter(SignalBus signalBus, Container container, IScreenManager screenManager,
    UserRecordManager userRecordManager, GameClientTracker tracker, ChapterBlueprint chapters, MissionTickets tickets)
    : BaseScreenPresenter<SelectLevelPanelView>(signalBus), IRehearsing
{
    const int MAXLEVEL_INCHAPTER = ChapterBlueprint.LevelsInChapter, LastLevel = LevelBlueprint.LastLevel;

    /// <summary>Seconds of a slide to another chapter.</summary>
    const float SlideTime = 0.2f;

    int _currentChapIndex;

    int LevelInFocus => tracker.CurrentLevel >= 0 && !tracker.FirstWin ? tracker.CurrentLevel : NewestLevel;

    /// <summary>Where the squad goes on; the last level once all are won.</summary>
    int NewestLevel => Math.Min(userRecordManager.GetMaxReachedLevel(), LastLevel);

    /// <summary>A chapter has a dozen kinds of things, and the great landmark is often among the last.</summary>
    int IRehearsing.Frames => 60;

    public Button GetBackBtn => View.BtnBackHome;

    /// <summary>The one at which the map points.</summary>
    public SelectLevelButton GetCurrentLevelButton { get; private set; }

    /// <summary>Turns the map to that level.</summary>
    public SelectLevelButton GetLevel20Button()
    {
        ShowLevelLine(20, needIntro: false);
        return GetCurrentLevelButton;
    }

    public override void OpenView()
    {
        base.OpenView();
        AudioManager.PlayPlaylistClip("BG", "ost_level_select");
    }

    public override void BindData() => ShowLevelLine(LevelInFocus, needIntro: true);

    /// <summary>Only the chapter at which the map opens.</summary>
    public void Rehearse()
    {
        BindData();
        foreach (var map in View.ChapterMaps) map.Object.SetActive(map == Chapter(_currentChapIndex));
    }

    /// <param name="needIntro">Slides to the level instead of jumping there.</param>
    public void ShowLevelLine(int indexLevel, bool needIntro)
    {
        int focus = Math.Clamp(indexLevel, 0, LastLevel);
        View.Stars.Text = $"{userRecordManager.GetCountLevelStars()}";
        View.BtnBackToMainLevel.Text = $"{NewestLevel + 1}";
        for (int i = 0; i < View.ChapterMaps.Length; i++) SetUp(Chapter(i), i * MAXLEVEL_INCHAPTER);
        Select(ButtonOf(focus));
        ChangeChapterIndex(focus / MAXLEVEL_INCHAPTER);
        View.Map.StartRoutine(ShowLater(focus, needIntro && _currentChapIndex > 0));
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.BtnBackHome.OnClick.Add(OnClick_BackHome);
        View.BtnMission.OnClick.Add(OnClick_Mission);
        View.BtnBackToMainLevel.OnClick.Add(OnClick_BackToCurrentLevel);
        View.NextChapter.OnClick.Add(() => ShowChapter(_currentChapIndex + 1));
        View.PrevChapter.OnClick.Add(() => ShowChapter(_currentChapIndex - 1));
        View.Map.OnChange.Add(OnScroll);
        foreach (var button in View.ChapterMaps.SelectMany(map => map.LevelButtons)) button.BtnLevel.OnClick.Add(() => OnClick_Level(button));
        TutorialObjects.Add(userRecordManager, TutorialIndex.MissionUnlock, View.BtnMission.Transform, "PanelTutorialMissionUnlock", container);
    }

    /// <summary>The map begins at its foot.</summary>
    ChapterMap Chapter(int index) => View.ChapterMaps[^(index + 1)];

    SelectLevelButton ButtonOf(int level) => Chapter(level / MAXLEVEL_INCHAPTER).LevelButtons[level % MAXLEVEL_INCHAPTER];

    void SetUp(ChapterMap map, int firstLevel)
    {
        map.Object.Show();
        int reached = userRecordManager.GetMaxReachedLevel();
        int chapter = firstLevel / MAXLEVEL_INCHAPTER;
        map.SetUp_Chapter(isAvailable: firstLevel <= reached, isFirst: chapter == 0);
        map.SetTitle(chapters.TryGetValue(chapter, out var record) ? LocalizationManager.GetTranslation(record.Name) : "");
        int before = userRecordManager.GetStarPlayerUntilLevel(firstLevel), until = userRecordManager.GetStarPlayerUntilLevel(firstLevel + MAXLEVEL_INCHAPTER);
        map.SetStars(until - before, MAXLEVEL_INCHAPTER * UserRecordManager.DifficultyCount);
        for (int j = 0; j < map.LevelButtons.Length; j++)
        {
            var button = map.LevelButtons[j];
            int level = firstLevel + j;
            button.SetUpButton(level, userRecordManager.GetAllStarsAtLevel(level), level == reached);
        }
    }

    void Select(SelectLevelButton button)
    {
        GetCurrentLevelButton = button;
        int reached = userRecordManager.GetMaxReachedLevel();
        // It says where to play, so it leaves out what isn't open yet.
        if (button.LevelIndex > reached) return;
        View.ImgIndicator.SetParent(button.Transform, keepWorld: false);
        // Its arrow or ring may reach towards a level above it, which would cover that.
        button.Transform.SiblingIndex = button.Transform.Parent!.ChildCount - 1;
        // The newest level stands in a ring already.
        View.ImgIndicator.Object.SetActive(button.LevelIndex < reached && reached <= LastLevel);
    }

    /// <summary>The map knows its size a frame after it was opened.</summary>
    IEnumerator<Wait> ShowLater(int level, bool slides)
    {
        yield return Wait.NextFrame;
        // All levels of a chapter fit into the view. Above its last one the gate behind it is what matters, if there is one.
        bool isBelowGate = level % MAXLEVEL_INCHAPTER == MAXLEVEL_INCHAPTER - 1 && level < LastLevel;
        Centre(isBelowGate ? (UIRect)ButtonOf(level).Transform : Chapter(level / MAXLEVEL_INCHAPTER).Sight, slides ? SlideTime : 0);
    }

    void Centre(UIRect part, float seconds) => View.Map.MoveToNormal(View.Map.NormalPositionOf(part), seconds);

    void ShowChapter(int index)
    {
        if (index < 0 || index >= View.ChapterMaps.Length) return;
        ChangeChapterIndex(index);
        Centre(Chapter(index).Sight, SlideTime);
    }

    /// <summary>There is no way beyond the ends.</summary>
    void ChangeChapterIndex(int index)
    {
        _currentChapIndex = index;
        View.NextChapter.IsOff = index == View.ChapterMaps.Length - 1;
        View.PrevChapter.IsOff = index == 0;
    }

    void OnScroll()
    {
        var newest = (UIRect)ButtonOf(NewestLevel).Transform;
        View.BtnBackToMainLevel.Object.SetActive(!View.Map.IsVisible(newest));
        // The sign points down.
        View.WayBack.LocalScale = new Vector3(1, newest.Centre.Y > View.Map.Rect.Centre.Y ? -1 : 1, 1);
        for (int i = 0; i < View.ChapterMaps.Length; i++)
        {
            if (!View.Map.IsVisible((UIRect)Chapter(i).LevelButtons[MAXLEVEL_INCHAPTER / 2].Transform)) continue;
            ChangeChapterIndex(i);
            return;
        }
    }

    void OnClick_Level(SelectLevelButton button)
    {
        Select(button);
        AudioManager.Play2DSfx("ui_level_select");
        screenManager.OpenScreen<UILevelInfoPresenter, LevelInfoModel>(new LevelInfoModel { level = button.LevelIndex });
    }

    void OnClick_BackHome()
    {
        UIServices.PlaySoundClick();
        CloseView();
    }

    void OnClick_BackToCurrentLevel()
    {
        UIServices.PlaySoundClick();
        ShowLevelLine(NewestLevel, needIntro: true);
    }

    void OnClick_Mission()
    {
        UIServices.PlaySoundClick();
        tickets.OnDay(() => screenManager.OpenScreen<MissionPanelPresenter>());
    }
}
