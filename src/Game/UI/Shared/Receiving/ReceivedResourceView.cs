namespace Drellix.Game.UI.Shared;

public sealed class ReceivedResourceView : ConfirmWindowBaseView
{
    [Setting] TextWidget _amountTMP;
    [Setting("Name of an item.")] TextWidget _gunNameTMP;
    [Setting] Image _imageItem;
    [Setting("Pops up with the picture of a gun.")] UIRect _gunObject;
    [Setting("Shown once the figure has arrived.")] UIRect _effect;
    [Setting("Has the clips Coin, Cash and Gun, and what follows them: idleCoin, idleCash and idleGun.")] Animator _figure;
    [Setting("What the figure shows.")] Image _figureImage;
    [Setting("Shown in place of icons, by kind.", Names = "Icon")] Dictionary<ResourceType, string> _pictures = [];

    public TextWidget AmountTMP => _amountTMP;

    public TextWidget GunNameTMP => _gunNameTMP;

    public Image ImageItem => _imageItem;

    public UIRect GunObject => _gunObject;

    public Image FigureImage => _figureImage;

    public IReadOnlyDictionary<ResourceType, string> Pictures => _pictures;

    public void Play(string clip)
    {
        _effect.Object.Hide();
        _figure.PlayThrough(clip, "idle" + clip, _effect.Object.Show);
    }
}
