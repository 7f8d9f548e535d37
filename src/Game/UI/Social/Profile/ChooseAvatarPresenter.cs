/*
 * Lets the player pick a face from a grid and saves it on confirmation. BindData makes one entry
 * for each avatar and marks the current one; a ChooseAvatarSignal moves the mark through Choose.
 * Only Confirm writes the choice to the player's record and has the home panel redraw it.
 */
using Drellix.Game.UI.Home;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

[PopupInfo("ChooseAvatar", isCloseWhenTapOutside: true)]
public sealed class ChooseAvatarPresenter(SignalBus signalBus, UserRecordManager player, AvatarPlayerSO avatars)
    : BasePopupPresenter<ChooseAvatarView>(signalBus)
{
    const int FacesPerRow = 4;

    readonly List<AvatarData> _faces = [];
    /// <summary>
    /// The choice so far; closing without Confirm drops it.
    /// </summary>
    int _chooseAvatar;

    public override void BindData()
    {
        Listen<ChooseAvatarSignal>(signal => Choose(signal.ID));
        _faces.Clear();
        for (int i = 0; i < avatars.Items.Count; i++) _faces.Add(new AvatarData { ID = i });
        View.AvatarScrollView.LoadData([.. _faces]);
        Choose(player.GetPlayerAvatarID());
        // Counts in rows and keeps one row above the chosen one in view: avatar 9 is in row 2, so
        // the list moves to row 1. Avatars 0 to 7 give 0.
        View.AvatarScrollView.MoveScrollViewToItem(Math.Max(0, _chooseAvatar / FacesPerRow - 1));
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        View.ConfirmBtn.OnClick.Add(Confirm);
    }

    void Choose(int id)
    {
        _chooseAvatar = id;
        // The scroll view was given these same objects in a new list, so its cells see the changed
        // marks once they are refreshed.
        foreach (var face in _faces) face.isChoose = face.ID == id;
        View.AvatarScrollView.RefreshActiveCellView();
    }

    void Confirm()
    {
        if (_chooseAvatar != player.GetPlayerAvatarID())
        {
            player.SetAvatarID(_chooseAvatar);
            View.World.Scenes.FindFirst<HomePanelPresenter>()?.UpdateAvatar();
        }
        CloseView();
    }
}

public sealed class ChooseAvatarView : BaseView
{
    [Setting] public AdvanceListScrollView AvatarScrollView { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }

    [Setting] public Button ConfirmBtn { get; private set; }
}
