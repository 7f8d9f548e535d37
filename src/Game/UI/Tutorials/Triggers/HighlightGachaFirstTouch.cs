using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Tutorials;

/// <summary>Glows around the button of the banners from the day they open to the first tap on it.</summary>
public sealed class HighlightGachaFirstTouch : Component
{
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly UserRecordManager _userRecordManager;

    protected override void OnCreated()
    {
        Listen<TutorialCompleteSignal>(OnComplete);
        var button = _screenManager.GetPresenterByType<HomeScreenPresenter>()?.GetGachaButton();
        if (button is not null) Transform.SetParent(button.Transform, keepWorld: false);
        Object.SetActive(button is not null && _userRecordManager.IsOpen(Feature.Gacha));
    }

    void OnComplete(TutorialCompleteSignal signal)
    {
        if (signal.tutorialIndex == TutorialIndex.FirstTouchGacha) Object.Destroy();
    }
}
