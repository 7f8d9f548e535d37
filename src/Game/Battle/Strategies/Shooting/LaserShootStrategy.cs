/*
 * Fires a beam in a single call: Shoot takes the aim from Goal, cuts the reach at a wall,
 * stretches the effect over it, and deals damage to what a box cast hits first. Later then hides
 * the effect, which is for show only. Init must have set the muzzle before, and SetTarget can fix
 * the aim for one beam.
 */
namespace Drellix.Game.Battle.Strategies;

/// <summary>A beam that is there at once and hurts the squad once, wherever it stands in it.</summary>
public sealed class LaserShootStrategy : AEnemyShootStrategy
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _enemyId;
    [Setting("The beam, one world unit long.")] Transform _laserEffect;
    [Setting("Seconds for which it is seen.")] float _showTime = 0.25f;
    [Setting("World units: width and height of what it burns.")] Vector2 _boxCastSize = new(0.8f);
    [Setting("World units that it reaches.")] float _distance = 30;
    [Setting("Layers that it hurts, as a mask.")] int _affectLayer = 1 << Layers.Player;
    [Setting("Layers at which it ends, as a mask.")] int _wallLayer;
    [Setting("For a gun high above the ground: a target of its own. It burns where it is seen on the ground.")] Transform? _serializedTarget;
    [Setting] Calls _onFireLaserEvent = new();
    [Inject] readonly EnemyBlueprint _enemies;

    readonly Action _hide;
    Transform _barrel;
    Transform? _target;
    bool _isAimed;

    public LaserShootStrategy() => _hide = Hide;

    public override bool IsShooting => false;

    public override void Init(Transform barrel, Transform? target)
    {
        _barrel = barrel;
        ChangeTarget(target);
    }

    public override void ChangeTarget(Transform? newTarget) => _target = newTarget;

    /// <summary>The next beam goes there, not to where its target is by then.</summary>
    public override void SetTarget(Vector3 target)
    {
        base.SetTarget(target);
        // Makes Goal prefer the given place to the living target until the next Shoot.
        _isAimed = true;
    }

    public override void Shoot()
    {
        _onFireLaserEvent.Run();
        Vector3 from = _barrel.Position, to = Goal;
        // Cleared only after Goal has been read, as Goal depends on it; the beam after this one
        // follows the target again.
        _isAimed = false;
        var way = (to - from).Normal();
        float reach = Beams.Reach(from, way, _distance, _wallLayer);
        Beams.Span(_laserEffect, _laserEffect, from, from + way * reach);
        _laserEffect.Object.Show();
        Later(Wait.Seconds(_showTime), _hide);
        // The effect keeps its height, while the damage is cast between the points where the
        // camera sees both ends on the ground.
        if (_serializedTarget is not null) (from, to) = (OnGround(from), OnGround(to));
        if (World.Physics.BoxCast(from.Flat(), _boxCastSize, 0, (to - from).Flat().Normal(), reach, _affectLayer, out var hit))
            BulletServices.DealDamageSingle(hit.Collider, _enemies.GetDamage(_enemyId));
    }

    /// <summary>
    /// The damage is done within Shoot, so there is nothing to break off; the effect goes out by
    /// its own timer.
    /// </summary>
    public override void StopShoot()
    {
    }

    protected override void OnCreated() => Hide();

    /// <summary>One that dies as it fires comes back without its beam.</summary>
    protected override void OnDisabled() => Hide();

    void Hide() => _laserEffect.Object.Hide();

    /// <summary>
    /// A target of its own comes first, even before SetTarget. Without a living target, the last
    /// set position is used.
    /// </summary>
    Vector3 Goal => _serializedTarget is not null ? _serializedTarget.Position : _isAimed || !_target.IsAlive() ? _targetPosition : _target.Position;

    /// <summary>
    /// Without a main camera the place stays as it is.
    /// </summary>
    Vector3 OnGround(Vector3 place) => World.Scenery.Cameras.Main?.ThroughToPlane(place, 0) ?? place;
}
