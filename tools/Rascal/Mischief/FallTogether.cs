namespace Drellix.Rascal.Mischief;

/// <summary>The last enemy and the last vehicle fall within moments of each other.</summary>
sealed class FallTogether : AMischief
{
    const int Vehicles = 3;

    /// <summary>Frames: until the next vehicle has come, between both ends at most, and from the loss of the squad to the offer of a revival.</summary>
    const int Replacement = 90, Most = 100, Offer = 91;

    public override int Share => 15;

    public override bool IsPossible(Career career) => Battlefield.Of(career.Device) is { IsFought: true, IsSquadAlive: true };

    public override string Do(Career career, Random chance)
    {
        for (int i = 1; i < Vehicles && IsPossible(career); i++)
        {
            Battlefield.Of(career.Device)!.LoseVehicle();
            career.Device.Frames(Replacement);
        }
        bool isLostFirst = chance.Next(2) == 0;
        int frames = chance.Next(3) switch { 0 => chance.Next(4), 1 => Offer + chance.Next(-3, 4), _ => chance.Next(Most) };
        End(isLostFirst);
        career.Device.Frames(frames);
        End(!isLostFirst);
        return $"the {(isLostFirst ? "squad" : "enemy")} {frames} frames before";

        void End(bool isSquad)
        {
            if (Battlefield.Of(career.Device) is not { } field) return;
            if (isSquad) field.LoseVehicle();
            else field.HitEnemies(sleepersToo: true, percent: 1000);
        }
    }
}
