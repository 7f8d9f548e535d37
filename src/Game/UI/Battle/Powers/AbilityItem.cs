/*
 * Shows the icon of the running skill under a mask that sinks with its time. The item starts
 * hidden; PowerItemList has Active called when a skill begins, and each AbilityCountDownSignal
 * then lowers the mask or, at 0, hides the item.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Battle;

/// <summary>The skill that runs, and what is left of its time.</summary>
public sealed class AbilityItem : Component
{
    [Setting("What is shown and hidden.")] SceneObject _item;
    [Setting("Sinks with the time that is left.")] Image _filledMask;
    [Setting] Image _imageAbility;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly SquadStats _stats;
    [Inject] readonly SkillSO _soAbilityIcons;

    public void Active()
    {
        _imageAbility.Icon = _soAbilityIcons.GetItemWithID(_stats.GetCurrentVehicleId());
        _filledMask.Shown = 1;
        _item.Show();
    }

    protected override void OnCreated()
    {
        _item.Hide();
        _signalBus.Subscribe<AbilityCountDownSignal>(OnCountDown);
    }

    void OnCountDown(AbilityCountDownSignal signal)
    {
        // Clamped, so a time above maxTimer still shows just a full mask.
        if (signal.timeLeft <= 0) _item.Hide();
        else _filledMask.Shown = Math.Clamp(signal.timeLeft / signal.maxTimer, 0, 1);
    }
}
