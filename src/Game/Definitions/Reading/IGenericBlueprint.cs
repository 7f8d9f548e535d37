namespace Drellix.Game.Definitions.Reading;

/// <summary>A definition table: an object that fills itself from the text of a CSV file, as often as it is asked to.</summary>
public interface IGenericBlueprint
{
    void DeserializeFromCsv(string rawCsv);
}
