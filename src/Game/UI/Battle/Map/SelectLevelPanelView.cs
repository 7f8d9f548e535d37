/*
 * Holds the controls of the chapter map for other code to read; the setters are private and there
 * is no logic here.
 */
namespace Drellix.Game.UI.Battle;

public sealed class SelectLevelPanelView : BaseView
{
    [Setting] public Scroll Map { get; private set; }
    /// <summary>
    /// The first chapter is the last element, so an index counted from the first has to be turned
    /// round: of fifteen maps, chapter 0 is at 14.
    /// </summary>
    [Setting("From the last to the first, as they stand on the map.")] public ChapterMap[] ChapterMaps { get; private set; } = [];
    [Setting] public Button BtnBackHome { get; private set; }
    [Setting] public Button BtnMission { get; private set; }
    [Setting] public Button BtnBackToMainLevel { get; private set; }
    [Setting] public Button NextChapter { get; private set; }
    [Setting] public Button PrevChapter { get; private set; }
    [Setting("On the way back: up or down to the newest level.")] public UIRect WayBack { get; private set; }
    [Setting("Those of all levels.")] public Label Stars { get; private set; }
    [Setting("Points at the chosen level where that is not the newest one, until all are won.")] public UIRect ImgIndicator { get; private set; }
}
