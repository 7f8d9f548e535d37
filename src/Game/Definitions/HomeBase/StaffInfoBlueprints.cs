/*
 * Builds the full name of a staff member from two separate tables, both held in row 0. GetName
 * looks up each part by its own id and joins them with a space, so any first name can go with any
 * second name. Only the two name lookups tolerate an unknown id; row 0 itself is read without a
 * check and must exist.
 */
namespace Drellix.Game.Definitions.HomeBase;

/// <summary>The names of staff. Only row 0 counts.</summary>
[BlueprintReader("StaffName"), CsvHeaderKey("ID")]
public sealed class StaffInfoBlueprints : GenericBlueprintByRow<int, StaffInfoData>
{
    /// <summary>Both names; empty when one of them does not exist.</summary>
    public string GetName(int firstNameID, int secondNameID) =>
        this[0].FirstNameCollection.TryGetValue(firstNameID, out var first) && this[0].SecondNameCollection.TryGetValue(secondNameID, out var second)
            ? $"{first.FirstName} {second.SecondName}"
            : "";
}

public sealed class StaffInfoData
{
    public FirstNameCollection FirstNameCollection { get; init; }
    public SecondNameCollection SecondNameCollection { get; init; }
    /// <summary>
    /// Stands beside the name tables in the same row, but GetName does not read it, so a
    /// nationality never affects the name.
    /// </summary>
    public NationalityCollection NationalityCollection { get; init; }
}

[KeysFromZero]
public sealed class FirstNameCollection : SubBlueprintByRow<int, FirstNameData>;

public sealed class FirstNameData
{
    public int FirstNameID { get; init; }
    public string FirstName { get; init; }
}

[KeysFromZero]
public sealed class SecondNameCollection : SubBlueprintByRow<int, SecondNameData>;

public sealed class SecondNameData
{
    public int SecondNameID { get; init; }
    public string SecondName { get; init; }
}

[KeysFromZero]
public sealed class NationalityCollection : SubBlueprintByRow<int, NationalityData>;

public sealed class NationalityData
{
    public int NationalityID { get; init; }
    public string Nationality { get; init; }
}
