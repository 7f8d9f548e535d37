namespace Drellix.Game.Definitions.Reading;

/// <summary>A cell that could not be read. The row counts from 1 below the header, comment lines left out.</summary>
public class BlueprintReadException(string table, int row, string column, string cell, Exception reason)
    : Exception($"{table} - {column}- {reason.Message}", reason)
{
    public int Row { get; } = row;

    public string Column { get; } = column;

    /// <summary>The text found in the cell.</summary>
    public string Cell { get; } = cell;

    /// <summary>What is wrong, in one line for whoever edits the table.</summary>
    public string Summary => $"{Column} is '{Cell}'. {(InnerException as ConversionException)?.Summary ?? InnerException!.Message}";
}

/// <summary>A column that the table lacks, or a cell with too few parts.</summary>
public sealed class FieldDontExistInBlueprint(string table, int row, string column, string cell, Exception reason)
    : BlueprintReadException(table, row, column, cell, reason);
