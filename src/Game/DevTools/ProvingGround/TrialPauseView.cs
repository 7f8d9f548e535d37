/*
 * Hands the pause popup's buttons to TrialPausePresenter, which adds the click handlers.
 */
namespace Drellix.Game.DevTools.ProvingGround;

public sealed class TrialPauseView : BaseView
{
    [Setting] public Button Resume { get; private set; }
    [Setting] public Button Widgets { get; private set; }
    [Setting] public Button List { get; private set; }
    [Setting] public Button Popups { get; private set; }
    [Setting] public Button Vehicle { get; private set; }
    [Setting] public Button Combat { get; private set; }

    /// <summary>
    /// Builds a new array on each read, so changing it does not change the view.
    /// </summary>
    public Button[] Buttons => [Resume, Widgets, List, Popups, Vehicle, Combat];
}
