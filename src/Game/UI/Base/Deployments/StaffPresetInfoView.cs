using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A group that can be sent, with its faces. A tap chooses it.</summary>
public sealed class StaffPresetInfoView : ChoiceItemView<DataPreset>
{
    [Setting] TextWidget _nameText;
    [Setting] TextWidget _powerText;
    [Setting("The members; what is too much stays empty.")] StaffPortrait[] _faces = [];

    [Inject] readonly SignalBus _signalBus;

    public override void UpdateUI()
    {
        _nameText.Text = _data.name;
        _powerText.Write(_data.power);
        for (int i = 0; i < _faces.Length; i++)
        {
            _faces[i].Object.SetActive(i < _data.quantity);
            if (i < _data.quantity) _faces[i].Show(_data.staffs[i]);
        }
    }

    protected override void Choose() => _signalBus.Fire(new SelectPresetSignal { data = _data });
}

/// <summary>A row of them.</summary>
public sealed class StaffPresetCellView : GenericEnhanceCellView<DataPreset>;
