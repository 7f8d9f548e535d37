using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Base.Staff;

/// <summary>Tells where the people below it work.</summary>
public sealed class FacilityReportBarInfoView : Component
{
    [Setting] Image _icon = null!;
    [Setting] TextWidget _nameTMP = null!;

    [Inject] readonly FacilitySO _facilitySo;
    [Inject] readonly BasementRecordManager _basementRecordManager;

    public void InitInfo(FacilityReportData data)
    {
        _icon.Icon = _facilitySo.GetIcon(data.type);
        _nameTMP.Text = _basementRecordManager.GetFacilityName(data.type);
    }
}
