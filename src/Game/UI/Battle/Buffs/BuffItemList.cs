/*
 * Keeps one icon for each active buff. An ActiveBuffSignal spawns a BuffVisualItem from the pool
 * and notes the id; the item later takes itself down and fires the DeActiveBuffSignal that frees
 * the id here.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>The row of icons of the buffs that the squad carries.</summary>
public sealed class BuffItemList : Component
{
    [Setting("A view with a BuffVisualItem.")] SceneObject _buffPrefab;
    [Setting("Where the icons go; the own node unless another one is given.")] UIRect? _buffParentTrans;

    [Inject] readonly SignalBus _signalBus;

    readonly List<int> _activeBuffs = new(10);

    protected override void OnStarted()
    {
        _signalBus.Subscribe<ActiveBuffSignal>(Show);
        _signalBus.Subscribe<DeActiveBuffSignal>(Forget);
    }

    void Show(ActiveBuffSignal signal)
    {
        // A buff that is reported again while its icon stands gets no second one.
        if (_activeBuffs.Contains(signal.ID)) return;
        var row = _buffParentTrans ?? Transform;
        if (PoolServices.SpawnObject(_buffPrefab, row.Position, row).Object.Get<BuffVisualItem>() is not { } item) return;
        // The flag tells which of the signal's two types counts, and so which icon table is
        // searched.
        if (signal.FromBuffSystem) item.Active(signal.BuffType, signal.ID);
        else item.Active(signal.BuffHUDType, signal.ID);
        _activeBuffs.Add(signal.ID);
    }

    void Forget(DeActiveBuffSignal signal) => _activeBuffs.Remove(signal.ID);
}
