namespace Drellix.Rascal.Mischief;

/// <summary>Taps whatever there is, first of all what was seldom tapped.</summary>
sealed class TapAnything : AMischief
{
    public override int Share => 60;

    public override string Do(Career career, Random chance)
    {
        if (career.Choose(chance) is not { } button) return "nothing there";
        career.Device.Fingers.Tap(button);
        return Fingers.NameOf(button);
    }
}
