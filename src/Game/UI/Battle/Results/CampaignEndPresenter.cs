/*
 * Sums up the player's record after the campaign and leads back home. BindData starts the music
 * and writes the three figures afresh, while OnViewReady wires the button that loads the home
 * scene.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>After the last level of the campaign: fireworks, thanks, and how far the player has come.</summary>
[ScreenInfo("CampaignEnd")]
public sealed class CampaignEndPresenter(SignalBus signalBus, SceneDirector sceneDirector, UserRecordManager record)
    : BaseScreenPresenter<CampaignEndView>(signalBus)
{
    public override void BindData()
    {
        AudioManager.PlayPlaylistClip("BG", "ost_main_menu");
        // Counts only levels with stars, below the highest reached: if that is 5 and one of levels
        // 0 to 4 has none, it writes 4.
        View.Levels.Write(Enumerable.Range(0, record.GetMaxReachedLevel()).Count(level => record.GetAllStarsAtLevel(level) > 0));
        View.Stars.Write(record.GetCountLevelStars());
        View.Vehicles.Write(record.GetVehicles().Count);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.HomeBtn.OnClick.Add(() => sceneDirector.LoadInnerLoadingScene(SceneNames.Home));
    }
}

public sealed class CampaignEndView : BaseView
{
    [Setting] public Label Levels { get; private set; }
    [Setting] public Label Stars { get; private set; }
    [Setting] public Label Vehicles { get; private set; }
    [Setting] public Button HomeBtn { get; private set; }
}
