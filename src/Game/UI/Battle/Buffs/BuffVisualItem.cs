/*
 * Shows one buff from its activation until its time is up. Active looks up the icon and Init
 * resets the item and subscribes to the countdown; CountDown then moves mask and stacks, and
 * DeActive ends it. Items come from a pool, so Init has to set again whatever an earlier buff left
 * behind.
 */
using System.Globalization;
using BuffType = Drellix.Game.Battle.Combat.BuffSystem.BuffType;

namespace Drellix.Game.UI.Battle;

/// <summary>One buff: its icon, what is left of its time and its stacks.</summary>
public sealed class BuffVisualItem : Component
{
    [Setting] BuffIconSO _soAbilityIcons;
    [Setting("Sinks with the time that is left.")] Image _filledMask;
    [Setting] Image _imageAbility;
    [Setting] Label _textStack;

    [Inject] readonly SignalBus _signalBus;

    readonly DeActiveBuffSignal _deActiveBuffSignal = new();

    /// <summary>Seconds; the longest that was seen fills the icon.</summary>
    float _maxTime;
    int _stacks;

    public int CachedID { get; private set; }

    public void Active(BuffType buffType, int id) => Init(id, _soAbilityIcons.GetIconWithType(buffType));

    public void Active(BuffHUDType buffType, int id) => Init(id, _soAbilityIcons.GetIconWithType(buffType));

    public void DeActive()
    {
        // Init subscribes on each use, so without this a pooled item would go on listening and
        // later handle each countdown twice.
        _signalBus.Unsubscribe<BuffCountDownSignal>(CountDown);
        PoolServices.DeSpawnObject(Object);
        _signalBus.Fire(_deActiveBuffSignal);
    }

    void Init(int id, BuffIconSO.Look? icon)
    {
        // The signal object is reused, so it needs the new id; BuffItemList frees the id that it
        // carries.
        CachedID = _deActiveBuffSignal.ID = id;
        (_maxTime, _filledMask.Shown) = (0, 1);
        (_imageAbility.Icon, _imageAbility.Colour) = (icon?.Sprite, icon?.Colour);
        ShowStacks(1);
        _signalBus.Subscribe<BuffCountDownSignal>(CountDown);
    }

    void CountDown(BuffCountDownSignal signal)
    {
        // Countdowns of all buffs come over the same bus.
        if (signal.ID != CachedID) return;
        if (signal.timeRemaining <= 0)
        {
            DeActive();
            return;
        }
        // Raised before the division, so the share stays within 1. With 8 seconds first and 6
        // later the mask shows 0.75; if the buff is then renewed to 10, the maximum becomes 10 and
        // the mask is full again.
        _maxTime = MathF.Max(_maxTime, signal.timeRemaining);
        _filledMask.Shown = signal.timeRemaining / _maxTime;
        if (signal.stackCount != _stacks) ShowStacks(signal.stackCount);
    }

    void ShowStacks(int count)
    {
        _stacks = count;
        // A single stack shows no number.
        _textStack.Object.SetActive(count > 1);
        _textStack.Text = count.ToString(CultureInfo.InvariantCulture);
    }
}
