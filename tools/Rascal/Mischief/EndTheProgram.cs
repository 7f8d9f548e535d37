namespace Drellix.Rascal.Mischief;

/// <summary>Quits, or kills the program, some moments after a tap or while something is loading; sometimes again and again during its start.</summary>
sealed class EndTheProgram : AMischief
{
    public override int Share => 8;

    public override bool WorksWhileLoading => true;

    public override string Do(Career career, Random chance)
    {
        string done = "nothing";
        if (!career.Device.IsBusy && career.Choose(chance) is { } button)
        {
            career.Device.Fingers.Tap(button);
            done = Fingers.NameOf(button);
            career.Device.Frames(chance.Next(0, 20));
        }
        done = $"{career.Device.End(chance)} after {done}";
        while (chance.Next(3) == 0)
        {
            career.Start();
            int frames = chance.Next(0, 200);
            career.Device.Frames(frames);
            done += $", {career.Device.End(chance)} {frames} frames later";
        }
        return done;
    }
}
