namespace Drellix.Game.App.Device;

/// <summary>How many pictures a second the game draws; no booster of a battle. The window keeps the size that the player gives it.</summary>
public static class GameBooster
{
    const int LowestRate = 24, UsualRate = 60, RestRate = 30;

    /// <summary>Once, before the first scene.</summary>
    public static void Booster()
    {
        SetNormal();
        DeviceStats.Specs();
#if !DEBUG
        // Warnings and errors are always written.
        World.Current.Log.IsOn = false;
#endif
    }

    /// <summary>For the home screens.</summary>
    public static void SetNormal()
    {
        SetFrameRate(UsualRate, useDefaultRate: false);
        World.Current.Loop.RestRate = RestRate;
    }

    /// <summary>For battles: as fast as the display, unless it is a very fast one.</summary>
    public static void SetGaming()
    {
        SetFrameRate(UsualRate, useDefaultRate: true);
        World.Current.Loop.RestRate = World.Current.Loop.FrameRate;
    }

    /// <param name="rate">Frames a second; one out of range counts as the usual one.</param>
    /// <param name="useDefaultRate">Takes the rate of the display instead.</param>
    public static void SetFrameRate(int rate, bool useDefaultRate)
    {
        var loop = World.Current.Loop;
        if (useDefaultRate) rate = loop.DisplayRate;
        // With 60 on a display of 90, every other picture would stay twice as long.
        loop.FrameRate = rate is (>= LowestRate and <= UsualRate) or (> 80 and < 100) ? rate : UsualRate;
    }
}
