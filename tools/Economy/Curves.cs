namespace Drellix.Economy;

/// <summary>How values grow with the levels of things, and what a step costs.</summary>
static class Curves
{
    public static double Raise(double first, int level) => first * Math.Pow(Parameters.Growth, level);

    public static double RaiseDrone(double first, int level) => first * Math.Pow(Parameters.DroneGrowth, level);

    public static int Defence(int level) => 20 + 2 * level;

    public static int Capacity(int level) => 3 + level / 10;

    /// <summary>Coins.</summary>
    public static int VehiclePrice(int level) =>
        Neat(Parameters.VehiclePrice * (1 + Parameters.VehicleSteep * level) * Math.Pow(Parameters.VehiclePriceGrowth, level));

    /// <summary>Coins.</summary>
    public static int DronePrice(int level) => Neat(Parameters.DroneShare * VehiclePrice(Round(level / Parameters.DronePace)));

    /// <summary>Circuits.</summary>
    public static int ModPrice(int level) => Round(4 + 1.3 * level);

    /// <summary>Kits. 20 nodes of 5 steps, four nodes a rank.</summary>
    public static int TuningPrice(int step) => 1 + step / 20;

    public static int PriceOf(Step step, int level) => step switch
    {
        Step.Level => VehiclePrice(level),
        Step.Drone => DronePrice(level),
        Step.Mod => ModPrice(level),
        _ => TuningPrice(level),
    };

    public static int Round(double value) => (int)Math.Round(value);

    /// <summary>Two leading digits, so that numbers read well.</summary>
    public static int Neat(double value)
    {
        int step = (int)Math.Pow(10, Math.Max(0, (int)Math.Log10(Math.Max(1, value)) - 1));
        return Round(value / step) * step;
    }
}
