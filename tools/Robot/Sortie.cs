using Drellix.Game.Battle.Abilities;

namespace Drellix.Robot;

/// <summary>How battles are played, where that differs from the plan.</summary>
/// <param name="Vehicle">Leads the squad, with the passives of its level. Null for the squad as it is planned, which has none.</param>
/// <param name="Mod">On each gun, whatever that is made for.</param>
/// <param name="Mendings">How many times a level that is off may be corrected.</param>
/// <param name="Seed">Of the first run of each battle; the others go on from there.</param>
/// <param name="IsDriven">Else the squad stands where it has landed, and only its guns work.</param>
sealed record Sortie(int? Vehicle = null, int Mod = 0, LevelDifficulty Mode = LevelDifficulty.Easy, int Mendings = 0, int Seed = 1,
    bool IsDriven = true)
{
    const int LastVehicle = VehicleConstants.RIFT;

    /// <summary>Takes the options out of the arguments.</summary>
    /// <returns>Null when one of them can't be understood.</returns>
    public static Sortie? Take(ref string[] arguments)
    {
        var sortie = new Sortie();
        var others = new List<string>();
        for (int i = 0; i < arguments.Length; i++)
        {
            if (!arguments[i].StartsWith('-'))
            {
                others.Add(arguments[i]);
                continue;
            }
            if (sortie.With(arguments[i], i + 1 < arguments.Length ? arguments[i + 1] : "") is not { } changed) return null;
            sortie = changed;
            i++;
        }
        arguments = [.. others];
        // The plan knows no other squad and no other difficulty.
        return sortie.Mendings > 0 && sortie is not { Vehicle: null, Mod: 0, Mode: LevelDifficulty.Easy } ? null : sortie;
    }

    Sortie? With(string option, string value) => option switch
    {
        "--vehicle" when int.TryParse(value, out int vehicle) && vehicle is >= 0 and <= LastVehicle => this with { Vehicle = vehicle },
        "--mod" when int.TryParse(value, out int mod) && mod >= 0 => this with { Mod = mod },
        "--mode" when Enum.TryParse(value, ignoreCase: true, out LevelDifficulty mode) && Enum.IsDefined(mode) => this with { Mode = mode },
        // What was mended for seeds that everybody plays would hold for these alone.
        "--mend" when int.TryParse(value, out int times) && times > 0 => this with { Mendings = times, Seed = Seed == 1 ? Random.Shared.Next(1 << 20) : Seed },
        "--seeds" when int.TryParse(value, out int seed) => this with { Seed = seed },
        "--driver" when value == "none" => this with { IsDriven = false },
        _ => null,
    };
}
