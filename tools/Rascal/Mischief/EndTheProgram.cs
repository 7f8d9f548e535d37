namespace Drellix.Rascal.Mischief;

/// <summary>Quits, or kills the program, some moments after a tap.</summary>
sealed class EndTheProgram : AMischief
{
    public override int Share => 6;

    public override string Do(Career career, Random chance)
    {
        string tapped = "";
        if (career.Choose(chance) is { } button)
        {
            career.Device.Fingers.Tap(button);
            tapped = Fingers.NameOf(button);
            career.Device.Frames(chance.Next(0, 20));
        }
        bool quits = chance.Next(4) == 0;
        if (!career.Device.IsOn) quits = true;
        else if (quits) career.Device.Quit();
        else career.Device.Kill(chance);
        return $"{(quits ? "quits" : "is killed")} after {tapped}";
    }
}
