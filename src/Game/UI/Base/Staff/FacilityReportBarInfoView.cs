/*
 * Shows a facility's icon and name as a heading, both looked up from the type in the row, so the
 * row itself carries no text.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Tells where the people below it work.</summary>
public sealed class FacilityReportBarInfoView : Component
{
    [Setting] Image _icon;
    [Setting] TextWidget _nameTMP;

    [Inject] readonly FacilitySO _facilitySo;
    [Inject] readonly BasementRecordManager _basementRecordManager;

    public void InitInfo(FacilityReportData data)
    {
        _icon.Icon = _facilitySo.GetIcon(data.type);
        _nameTMP.Text = _basementRecordManager.GetFacilityName(data.type);
    }
}
