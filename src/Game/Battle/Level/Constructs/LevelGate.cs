/*
 * Takes a gate from closed to passed. When AllWantedQuestClearSignal comes, the leaf sinks, then
 * Open clears the way and shows the trigger; GatePassage calls Pass, and the first call sets the
 * state of the level. Subclasses change which state that is or when the leaf starts to sink.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Level;

/// <summary>The way out of a level. It opens when nothing is left to do; who drives through has won.</summary>
public class LevelGate : Component
{
    /// <summary>Seconds.</summary>
    const float CallingTime = 8;

    [Setting("The leaf that sinks into the ground.")] Transform _model;
    [Setting("Blocks the way until the gate opens.")] Collider _gateCollider;
    [Setting("Seconds.")] float _moveDownTime = 1;
    [Setting("Height of the leaf when the gate is open.")] float _targetY = -1.75f;
    [Setting("The way through; on once the gate is open.")] SceneObject _triggerObj;
    [Setting("What is shown while it is closed.")] SceneObject? _closedSign;
    [Setting("What is shown when it is open.")] SceneObject? _openSign;
    [Setting("What draws the eye to the open gate.")] MeshRenderScalerOutline? _posts;
    [Inject] readonly SignalBus _signalBus;

    bool _hit;

    /// <summary>The squad has driven into the open gate.</summary>
    public void Pass()
    {
        if (_hit) return;
        _hit = true;
        OnHitPlayer();
    }

    protected override void OnCreated()
    {
        _triggerObj.Hide();
        _signalBus.Subscribe<AllWantedQuestClearSignal>(OnAllWantedClear);
    }

    protected virtual void OnHitPlayer()
    {
        // A level that is already over keeps its state, so driving through then changes nothing.
        if (!LevelManager.Instance.IsOver) LevelManager.Instance.State = LevelState.Victory;
    }

    protected void OnAllWantedClear() => _model.MoveLocalTo(Axis.Y, _targetY, _moveDownTime).WithEase(Ease.Linear).OnComplete(Open);

    void Open()
    {
        // Read before the collider goes off, so that the path update covers the area it blocked.
        var way = _gateCollider.Bounds;
        _gateCollider.Enabled = false;
        // Comes after the collider is off, so that paths are worked out with the way free.
        World.Paths.Update(way);
        _triggerObj.Show();
        _closedSign?.Hide();
        _openSign?.Show();
        _posts?.StartScale(CallingTime);
    }
}

/// <summary>The way to a boss.</summary>
public class BossGate : LevelGate
{
    protected override void OnHitPlayer()
    {
        if (!LevelManager.Instance.IsOver) LevelManager.Instance.State = LevelState.FacingBoss;
    }
}

/// <summary>Stands open from the start.</summary>
public sealed class LevelTryGate : BossGate
{
    /// <summary>
    /// Opens without waiting for the signal, but the leaf still takes its time to sink: with the
    /// default the way is free after 1 second.
    /// </summary>
    protected override void OnStarted() => OnAllWantedClear();
}
