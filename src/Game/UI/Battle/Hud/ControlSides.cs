namespace Drellix.Game.UI.Battle;

/// <summary>Lets controls change their side of the screen.</summary>
static class ControlSides
{
    /// <summary>Keeps its distance from the edge.</summary>
    public static void PutToSide(this UIRect control, bool isLeft)
    {
        var place = control.LocalPosition;
        float across = MathF.Abs(place.X);
        control.LocalPosition = place with { X = isLeft ? -across : across };
    }
}
