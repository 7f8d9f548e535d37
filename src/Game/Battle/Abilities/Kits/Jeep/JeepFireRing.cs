/*
 * Burns for a set time after it is enabled, then goes back to the pool. Each step runs down two
 * counters: _left for its life and _untilDamage for the next strike on all that the area holds.
 * Enabling sets both again, so a reused ring starts afresh.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Burns all that stands in it, again and again.</summary>
[Partner]
public sealed class JeepFireRing : Component
{
    /// <summary>What stands in it is drawn above its feet.</summary>
    static readonly Vector2 _feet = new(0, -0.5f);

    [Setting("Seconds.")] float _damageDealInterval = 0.5f;
    [Setting("Layers that it burns, as a mask.")] int _affectLayer = LevelServices.RAYCAST_TARGET_LAYER;
    [Setting("Seconds.")] float _duration = 3;
    [Setting("World units.")] float _radius = 1.5f;
    [Setting(PlaysOnce = true)] SceneObject? _endEffect;
    [Inject] readonly SquadStats _squad;
    [Inject] readonly IndexDriver _driver;
    [Inject] readonly KitValues _kitValues;

    readonly AreaHit _area = new();
    float _left, _untilDamage;

    protected override void OnEnabled()
    {
        _left = _duration;
        // At 0, the first strike falls on the first step.
        _untilDamage = 0;
    }

    protected override void OnStep()
    {
        _left -= GameTime.StepLength;
        _untilDamage -= GameTime.StepLength;
        // The end goes before a strike due in the same step: with 3 s and an interval of 0.5 s,
        // strikes fall at about 0, 0.5, 1, 1.5, 2 and 2.5 s.
        if (_left <= 0) End();
        else if (_untilDamage <= 0) DealDamage();
    }

    void DealDamage()
    {
        // Added to what is left, so that strikes keep their beat although steps overshoot it.
        _untilDamage += _damageDealInterval;
        // Asked for at each strike, so stats that change while the ring burns count from the next
        // one.
        var hit = _squad.GetKitHit(_driver, VehicleConstants.JEEP, _kitValues.Of<JeepRocketPreset>().RingDpsMultiply);
        _area.Strike(Transform.Position.Flat() + _feet, _radius, _affectLayer, hit);
    }

    void End()
    {
        if (_endEffect is not null) PoolServices.SpawnEffect(_endEffect, Transform.Position, GameServices.RotIdentity);
        PoolServices.DeSpawnObject(Object);
    }
}
