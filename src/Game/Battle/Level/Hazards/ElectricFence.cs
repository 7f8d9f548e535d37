using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Level;

/// <summary>Wires under current between two pillars: they slow the squad and spark where they touch it.</summary>
public sealed class ElectricFence : ColliderTrigger
{
    /// <summary>World units: how far before the vehicle the sparks are, and how high.</summary>
    const float BeforeVehicle = 0.3f, Height = 0.8f;

    [Setting("Sparks.")] SceneObject _fxHit;
    [Setting] Transform _leftPillar, _rightPillar;
    [Inject] readonly DrellixPlayer _player;

    Transform? _leftFx, _rightFx;

    public override void OnTrigger()
    {
        _leftFx ??= Spark();
        _rightFx ??= Spark();
    }

    public override void ExitTrigger()
    {
        _player.AddBuff(BuffDefinition.CLEANSE_SLOW, null, _player);
        _leftFx = End(_leftFx);
        _rightFx = End(_rightFx);
    }

    protected override void OnStep()
    {
        if (_leftFx is null || _rightFx is null) return;
        // In each step: another vehicle may have taken over there.
        _player.AddBuff(BuffDefinition.ELECTRIC_FENCE_SLOW, null, _player);
        Lead(_leftFx, _leftPillar.Position.Flat(), _rightPillar.Position.Flat());
        Lead(_rightFx, _rightPillar.Position.Flat(), _leftPillar.Position.Flat());
    }

    void Lead(Transform spark, Vector2 from, Vector2 to)
    {
        var way = to - from;
        if (World.Physics.Ray(from, way, way.Length(), LevelServices.RAYCAST_PLAYER, out var hit))
            spark.Position = (hit.Point - way.Normal() * BeforeVehicle).At(-Height);
    }

    Transform Spark() => PoolServices.SpawnEffect(_fxHit, _player.Transform.Position, GameServices.RotIdentity, 0.5f);

    static Transform? End(Transform? spark)
    {
        if (spark is not null) PoolServices.DespawnEffectManual(spark);
        return null;
    }
}
