/*
 * Keeps one PowerUpItem for each kind of power and has the AbilityItem shown when a skill starts.
 * A PowerActiveSignal adds to the line found in _items or, for a new kind, makes one from the
 * prefab.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>The powers that the squad has picked up, a line for each kind.</summary>
public sealed class PowerItemList : Component
{
    [Setting("A view with a PowerUpItem.")] SceneObject _powerUpItemPrefab;
    [Setting("Shows the skill that runs.")] AbilityItem _abilityItem;
    [Setting] SOInGameBuffInfo _soBuffInfo;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PowerUpBlueprint _powerUpBlueprint;
    [Inject] readonly PlayerTransform _playerTransform;

    readonly Dictionary<BuffType, PowerUpItem> _items = [];

    protected override void OnStarted()
    {
        _signalBus.Subscribe<PowerActiveSignal>(ActivePowerUpItem);
        _signalBus.Subscribe<ActiveAbilitySignal>(_abilityItem.Active);
    }

    void ActivePowerUpItem(PowerActiveSignal signal)
    {
        var type = signal.buffType;
        // A signal with the value 0 brings no bonus of its own, so the blueprint's value is used.
        float bonus = signal.buffValue != 0 ? signal.buffValue : BonusOf(type);
        if (_items.TryGetValue(type, out var known))
        {
            known.AddStack(bonus);
            return;
        }
        // Returns before anything is made or stored, so a kind without an entry is looked up again
        // at its next signal.
        if (_soBuffInfo.GetInfo(type) is not { } info) return;
        var item = World.Content.Make(_powerUpItemPrefab, Transform).Get<PowerUpItem>()!;
        item.Init(info, bonus, _playerTransform.Squad);
        _items.Add(type, item);
    }

    float BonusOf(BuffType type)
    {
        foreach (var record in _powerUpBlueprint)
            if (record.BonusStats.Type == type) return record.BonusStats.Value;
        // Without a record the line still appears, with a bonus of 0.
        return 0;
    }
}
