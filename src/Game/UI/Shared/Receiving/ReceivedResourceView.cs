/*
 * Holds the widgets that ReceivedResourcePresenter fills and runs the figure that brings the
 * reward in.
 */
namespace Drellix.Game.UI.Shared;

public sealed class ReceivedResourceView : ConfirmWindowBaseView
{
    [Setting] public TextWidget AmountTMP { get; private set; }
    [Setting("Name of an item.")] public TextWidget GunNameTMP { get; private set; }
    [Setting] public Image ImageItem { get; private set; }
    [Setting("Pops up with the picture of a gun.")] public UIRect GunObject { get; private set; }
    [Setting("Shown once the figure has arrived.")] UIRect _effect;
    [Setting("Has the clips Coin, Cash and Gun, and what follows them: idleCoin, idleCash and idleGun.")] Animator _figure;
    [Setting("What the figure shows.")] public Image FigureImage { get; private set; }
    [Setting("Shown in place of icons, by kind.", Names = "Icon")] Dictionary<ResourceType, string> _pictures = [];

    public IReadOnlyDictionary<ResourceType, string> Pictures => _pictures;

    /// <summary>
    /// Expects a clip that has a partner with "idle" before its name: "Coin" is followed by
    /// "idleCoin". The effect is hidden first, as an earlier play may have left it on, and is shown
    /// again by the callback.
    /// </summary>
    public void Play(string clip)
    {
        _effect.Object.Hide();
        _figure.PlayThrough(clip, "idle" + clip, _effect.Object.Show);
    }
}
