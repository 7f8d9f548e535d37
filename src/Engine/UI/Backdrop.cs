namespace Drellix.Engine.UI;

/// <summary>
/// The blurred picture of all that is drawn below a popup: give it to <see cref="IPainter.Picture"/> as the source. It is
/// taken when it is first shown, and anew after it was hidden.
/// </summary>
/// <param name="blur">In canvas units, as a sigma.</param>
public sealed class Backdrop(float blur)
{
    public float Blur { get; } = blur;
}
