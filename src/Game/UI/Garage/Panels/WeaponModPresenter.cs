using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Garage.Panels;

[ScreenInfo("WeaponModPanel")]
public sealed class WeaponModPresenter(SignalBus signalBus, UserRecordManager player, NotEnoughPopupManager notEnough, ModKind kind)
    : BaseEquipmentPresenter(signalBus, player, notEnough, kind)
{
    public UIRect GetWMInforTransform => (UIRect)View.ItemInfo.Transform;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.UpgradeSkillBtn?.SetListener(() => Buy(kind.SkillCost(CurrentID), "upgrade_wm_skill", kind.UpgradeSkill, () => SignalBus.Fire(new UpgradeModLevelSignal { level = -1 })));
    }

    protected override void ShowInfoUpdate(int mapID)
    {
        base.ShowInfoUpdate(mapID);
        ShowPrice(View.UpgradeSkillBtn, kind.SkillCost(mapID));
    }
}
