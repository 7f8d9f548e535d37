/*
 * Starts a routine with the object, which waits once and then changes the layer.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Moves a collider to another layer after a moment.</summary>
public sealed class DelayChangeTurretLayer : Component
{
    [Setting] Collider _collider2D;
    [Setting("Seconds.")] float _delayTime = 0.2f;
    [Setting("The layer's number.")] int _changeToLayer = Layers.Enemy;

    protected override void OnStarted() => StartRoutine(Change());

    IEnumerator<Wait> Change()
    {
        yield return Wait.Seconds(_delayTime);
        // Set on the collider's object, not on the collider alone.
        _collider2D.Object.Layer = _changeToLayer;
    }
}
