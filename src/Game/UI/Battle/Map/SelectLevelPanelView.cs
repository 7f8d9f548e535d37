namespace Drellix.Game.UI.Battle;

public sealed class SelectLevelPanelView : BaseView
{
    [Setting] Scroll _map;
    [Setting("From the last to the first, as they stand on the map.")] ChapterMap[] _chapterMaps = [];
    [Setting] Button _btnBackHome, _btnMission, _btnBackToMainLevel, _nextChapter, _prevChapter;
    [Setting("On the way back: up or down to the newest level.")] UIRect _wayBack;
    [Setting("Those of all levels.")] Label _stars;
    [Setting("Points at the chosen level where that is not the newest one, until all are won.")] UIRect _imgIndicator;

    public Scroll Map => _map;

    public ChapterMap[] ChapterMaps => _chapterMaps;

    public Button BtnBackHome => _btnBackHome;

    public Button BtnMission => _btnMission;

    public Button BtnBackToMainLevel => _btnBackToMainLevel;

    public UIRect WayBack => _wayBack;

    public Label Stars => _stars;

    public Button NextChapter => _nextChapter;

    public Button PrevChapter => _prevChapter;

    public UIRect ImgIndicator => _imgIndicator;
}
