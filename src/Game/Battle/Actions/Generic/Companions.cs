namespace Drellix.Game.Battle.Actions;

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
        _collider2D.Object.Layer = _changeToLayer;
    }
}

/// <summary>Opens the way where a building stood, as soon as one falls.</summary>
public sealed class UpdatePathAction : Component
{
    [Setting] Collider _collider2D;
    [Inject] readonly SignalBus _signalBus;

    Bounds _bounds;

    protected override void OnStarted()
    {
        _bounds = _collider2D.Bounds;
        _signalBus.Subscribe<ConstructionExplodeSignal>(() => World.Paths.Update(_bounds));
    }
}

/// <summary>Joins a gunner to his emplacement: he turns with it, and dies with it.</summary>
public sealed class GunEmplacementLink : Component
{
    const float Deadly = 100000;

    [Setting("The part that turns.")] Transform _emplacementRotate;
    [Setting("The gunner.")] Transform _shooter;
    [Setting] BaseEnemy _combat;

    protected override void OnStep()
    {
        if (_emplacementRotate.IsAlive()) _shooter.Rotation = _emplacementRotate.Rotation;
        else if (!_combat.IsDestroyed()) _combat.TakeDamage(new DamageInfo(Deadly, 0, WMGunType.Neutral, KilledBy.PlayerShot));
    }
}

/// <summary>Takes something off its parent, and puts it under another one. It stays where it is.</summary>
public sealed class ParentingOnInvoke : Component
{
    [Setting] Transform _targetTransform;
    [Setting] Transform _dedicatedParent;

    public void UnParent() => _targetTransform.SetParent(null, keepWorld: true);

    public void ReParent() => _targetTransform.SetParent(_dedicatedParent, keepWorld: true);
}
