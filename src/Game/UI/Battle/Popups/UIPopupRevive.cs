/*
 * Holds the controls of the revive offer and draws the chosen vehicle. The presenter first fills
 * Items through Init, then calls ShowChoice once and ShowChosen at each selection; both read the
 * Picture of the items, so the order matters.
 */
namespace Drellix.Game.UI.Battle;

public sealed class UIPopupRevive : BaseView
{
    /// <summary>Begins the names of the pictures of beaten vehicles.</summary>
    const string Downed = "downed/";

    [Setting("Seconds to decide.")] public int Duration { get; private set; } = 5;
    [Setting] public Button BtnAds { get; private set; }
    [Setting] public Button BtnCash { get; private set; }
    [Setting("For who does not want to wait for the end of the time.")] public Button BtnGiveUp { get; private set; }
    [Setting] public Label TxtCountDown { get; private set; }
    [Setting] public Label TxtCash { get; private set; }
    [Setting("Empties with the time.")] public Arc CountDownRing { get; private set; }
    [Setting("By slot.")] public InGameCarItem[] Items { get; private set; } = [];
    [Setting("The chosen vehicle, large.")] Image _chosen;
    [Setting("Shown if there is a choice.")] SceneObject _choice;

    public void ShowChosen(int slot)
    {
        // A picture named "truck" becomes "downed/truck". The slot must be an index of Items.
        _chosen.Icon = Downed + Items[slot].Picture;
        // Goes over every item so that the card chosen before loses its mark.
        for (int i = 0; i < Items.Length; i++) Items[i].Select(i == slot);
    }

    /// <summary>A squad of one needs no cards.</summary>
    public void ShowChoice() => _choice.SetActive(Items.Count(static item => item.Picture is not null) > 1);
}
