/*
 * Gives RatingPresenter the two buttons, the stars and the colours of lit and unlit ones.
 */
namespace Drellix.Game.UI.Home;

public sealed class RatingView : BaseView
{
    [Setting] public Button RateBtn { get; private set; }
    [Setting] public Button LaterBtn { get; private set; }
    [Setting("From left to right.")] SceneObject _stars;

    [Setting] Colour _lit, _unlit;

    (Button Button, Image Star)[]? _starViews;

    public Colour ColourOf(bool isLit) => isLit ? _lit : _unlit;

    /// <summary>
    /// Built on first use. Each button is paired with an image found below its parent, and the
    /// index plus one is the rating.
    /// </summary>
    public IReadOnlyList<(Button Button, Image Star)> Stars =>
        _starViews ??= [.. _stars.GetAllBelow<Button>().Select(button => (button, button.Transform.Parent!.Object.GetBelow<Image>()!))];
}
