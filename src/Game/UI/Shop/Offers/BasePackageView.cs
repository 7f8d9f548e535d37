/*
 * Holds the widgets that the package presenters write to. The nullable ones are only for the
 * screens that need them, such as the time left of a chapter offer.
 */
namespace Drellix.Game.UI.Shop;

public sealed class BasePackageView : BaseView
{
    [Setting] public TextWidget TitleTMP { get; private set; }
    [Setting] public Button BuyBtn { get; private set; }
    [Setting] public Button CloseBtn { get; private set; }
    [Setting("Lets the player ask for no more offers today.")] public Toggle HideRecommendToggle { get; private set; }
    [Setting("What the package holds.")] public RewardGroup RewardGroup { get; private set; }
    /// <summary>
    /// A presenter that writes to it with `!` needs a screen on which it is set.
    /// </summary>
    [Setting("Says how often it can still be had.")] public TextWidget? ContentTMP { get; private set; }
    [Setting("Tells when a package that is sold out comes back.")] public RestockTimer? Restock { get; private set; }
    [Setting("Holds the time that is left.")] public UIRect? TimeGo { get; private set; }
    [Setting] public TextWidget? TimeTMP { get; private set; }
}
