/*
 * Draws one preset from StaffPresets as a choice: name, power, chance and faces. It changes
 * nothing when tapped but fires a signal that carries the preset, and leaves the rest to the
 * listeners.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A group that can be sent, with its faces. A tap chooses it.</summary>
public sealed class StaffPresetInfoView : ChoiceItemView<DataPreset>
{
    [Setting] TextWidget _nameText;
    [Setting] TextWidget _powerText;
    [Setting("How likely it succeeds.")] TextWidget _chanceText;
    [Setting] Paint _good;
    [Setting] Paint _fair;
    [Setting] Paint _poor;
    [Setting("The members; what is too much stays empty.")] StaffPortrait[] _faces = [];

    [Inject] readonly SignalBus _signalBus;

    public override void UpdateUI()
    {
        _nameText.Text = _data.name;
        _powerText.Write(_data.power);
        _chanceText.WriteShare((long)MathF.Round(_data.chance * 100));
        _chanceText.Colour = DeploymentOdds.ToneOf(_data.chance, _good, _fair, _poor);
        for (int i = 0; i < _faces.Length; i++)
        {
            // With 3 members and 5 faces, faces 0 to 2 are filled and 3 and 4 hidden; members
            // beyond the last face are not drawn. StaffPresets sets quantity to staffs.Count,
            // which keeps the index below within the list.
            _faces[i].Object.SetActive(i < _data.quantity);
            if (i < _data.quantity) _faces[i].Show(_data.staffs[i]);
        }
    }

    protected override void Choose() => _signalBus.Fire(new SelectPresetSignal { data = _data });
}

/// <summary>A row of them.</summary>
public sealed class StaffPresetCellView : GenericEnhanceCellView<DataPreset>;
