/*
 * Fills the window for a weapon mod from its id, which is a key of both tables: the skill table
 * gives picture and name, the mod table the gun type for the class icon.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>A new weapon mod. Nobody is told when it closes.</summary>
[PopupInfo("ReceivedMod", isCloseWhenTapOutside: true)]
public sealed class ReceivedModPresenter(
    SignalBus signalBus, WeaponModBlueprint weaponModBlueprint, WMLevelSkillBlueprint wmLevelSkillBlueprint, WeaponModSO weaponModSo, ClassIconSO classIconSo)
    : ReceivedPresenter<ReceiveModView, ReceiveModModel>(signalBus)
{
    protected override void Show(ReceiveModModel model)
    {
        // The base stores model.callback just before it calls Show, so it has to be cleared here
        // and not earlier.
        _confirmActionCallback = null;
        View.ImageItem.Icon = weaponModSo.GetItemWithType(wmLevelSkillBlueprint[model.id].EffectType);
        View.TmpNameItem.Text = wmLevelSkillBlueprint.GetName(model.id);
        View.DmgClassIcon.Icon = classIconSo.GetDMGClassIconWithType(weaponModBlueprint[model.id].GunType);
    }
}
