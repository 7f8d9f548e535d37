namespace Drellix.Game.Definitions.HomeBase;

/// <summary>The passives of staff.</summary>
[BlueprintReader("StaffPassive"), KeysFromZero]
public sealed class StaffPassiveBlueprints : GenericBlueprintByRow<int, StaffPassiveData>;

public sealed class StaffPassiveData
{
    public int ID { get; init; }

    /// <summary>May be a format for the value.</summary>
    [Term]
    public string Name { get; init; }

    [Term]
    public string Description { get; init; }
    public int Value { get; init; }

    /// <summary>Weight when new staff get a passive.</summary>
    public int Rate { get; init; }

    /// <summary>The stat point that rises, -1 for none, by how many percent and by how much flat.</summary>
    [AtLeast(3)]
    public int[] StatIncrease { get; init; }

    /// <summary>In the player's language, like the description.</summary>
    public string GetName() => Fill(Name);

    public string GetDescription() => Fill(Description);

    public int GetIdStatIncrease() => StatIncrease[0];

    public int GetPercentIncrease() => StatIncrease[1];

    public int GetFlatIncrease() => StatIncrease[2];

    string Fill(string term)
    {
        string text = LocalizationManager.GetTranslation(term);
        return Value >= 1 ? string.Format(text, Value) : text;
    }
}
