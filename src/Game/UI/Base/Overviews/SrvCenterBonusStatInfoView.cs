using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>A stat that the service centre raises for the squad.</summary>
public sealed class SrvCenterBonusStatInfoView : Component
{
    [Setting] Image _icon;
    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _amountTMP;

    [Inject] readonly BuffTypeSO _buffTypeSO;

    /// <param name="bonus">Null hides it.</param>
    public void Show(DataBonusStat? bonus)
    {
        Object.SetActive(bonus is not null);
        if (bonus is null) return;
        _icon.Icon = _buffTypeSO.GetInfo(bonus.type)?.Icon;
        _nameTMP.Text = _buffTypeSO.GetName(bonus.type);
        _amountTMP.Text = "+" + Figures.Share(bonus.amount);
    }
}
