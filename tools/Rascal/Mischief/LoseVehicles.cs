namespace Drellix.Rascal.Mischief;

/// <summary>Loses a vehicle, or one after the other, at the moment of something else.</summary>
sealed class LoseVehicles : AMischief
{
    const int Squad = 3;

    /// <summary>Frames until the next vehicle has come.</summary>
    const int Replacement = 200;

    public override int Share => 15;

    public override bool IsPossible(Career career) => Battlefield.Of(career.Device) is { IsFought: true, IsSquadAlive: true };

    public override string Do(Career career, Random chance)
    {
        int most = chance.Next(2) == 0 ? 1 : Squad;
        string met = "";
        for (int i = 0; i < most && career.Device.IsOn && IsPossible(career); i++)
        {
            met = Coincidence.Meet(career, chance, static field => field.LoseVehicle());
            career.Device.Frames(chance.Next(2) == 0 ? Replacement : chance.Next(Replacement));
        }
        return $"{most}, {met}";
    }
}
