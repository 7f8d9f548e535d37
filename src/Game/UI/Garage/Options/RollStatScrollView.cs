/*
 * Gives options and descriptions their own height and template, telling them apart by whether the
 * item is a DataRollStat.
 */
namespace Drellix.Game.UI.Garage;

/// <summary>A list of options, and of descriptions between them.</summary>
public sealed class RollStatScrollView : DataScrollView
{
    [Setting("Shows options.")] ListCell rollStatCellViewPrefab;
    [Setting("Shows everything else.")] ListCell? descriptionCellViewPrefab;
    [Setting("Height of a row of options, in canvas units.")] float _optionHeight = 80;
    [Setting("Height of a description, in canvas units.")] float _descriptionHeight = 150;

    protected override float SizeOf(Data item) => item is DataRollStat ? _optionHeight : _descriptionHeight;

    /// <summary>
    /// Must use the same test as SizeOf, or a row would get the height of the other sort.
    /// </summary>
    protected override ListCell? TemplateOf(Data item) => item is DataRollStat ? rollStatCellViewPrefab : descriptionCellViewPrefab;

    /// <summary>
    /// Builds the rows again from the data already held, if there is any.
    /// </summary>
    protected override void OnEnabled()
    {
        if (Data.Count > 0) LoadData(Data);
    }
}
