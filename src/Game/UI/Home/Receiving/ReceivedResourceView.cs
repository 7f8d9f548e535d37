/*
 * Exposes the widgets of a received resource for other code to fill, and plays the figure that
 * brings it. Play leads from the arrival clip to its idle clip and reveals the effect in between.
 */
namespace Drellix.Game.UI.Home.Receiving;

public sealed class ReceivedResourceView : ConfirmWindowBaseView
{
    [Setting] TextWidget _amountTMP = null!;
    [Setting("Name of an item.")] TextWidget _gunNameTMP = null!;
    [Setting] Image _imageItem = null!;
    [Setting("Pops up with the picture of a gun.")] UIRect _gunObject = null!;
    [Setting("Shown once the figure has arrived.")] UIRect _effect = null!;
    [Setting("Has the clips Coin, Cash and Gun, and what follows them: idleCoin, idleCash and idleGun.")] Animator _figure = null!;
    [Setting("What the figure shows.")] Image _figureImage = null!;

    public TextWidget AmountTMP => _amountTMP;

    public TextWidget GunNameTMP => _gunNameTMP;

    public Image ImageItem => _imageItem;

    public UIRect GunObject => _gunObject;

    public Image FigureImage => _figureImage;

    /// <summary>
    /// The idle clip is found by name: "Coin" goes on to "idleCoin", so each clip needs a partner
    /// spelled that way.
    /// </summary>
    public void Play(string clip)
    {
        // Hidden first, or the effect of an earlier play would be in sight before the figure
        // arrives.
        _effect.Object.Hide();
        _figure.PlayThrough(clip, "idle" + clip, _effect.Object.Show);
    }
}
