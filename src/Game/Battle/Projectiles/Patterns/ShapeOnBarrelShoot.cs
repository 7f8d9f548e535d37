/*
 * Lays out the places of a figure and sends bullets to them in turn. Volley calls Lay and then
 * walks through _places with _shootCounter, which also picks the preset, and with it the barrel
 * and the turret. While the volley waits between two places, OnStep turns the turret. The bullets
 * come from the templates set here and not from BulletPrefab.
 */
namespace Drellix.Game.Battle.Projectiles;

/// <summary>Where the bullet for one place of a figure comes from. What is left out is that of the whole figure.</summary>
public sealed class ShapeOnBarrelShootPreset
{
    [Setting("The muzzle.")] public Transform? barrel;
    [Setting("Turns to the place.")] public Transform? turretRotateJoin;
    [Setting("Template of the bullet.")] public SceneObject? bullet;
}

/// <summary>
/// Draws a figure around its own object: one bullet after the other flies to its place and stands there, while a turret turns from place to
/// place. The figure turns and grows with its object.
/// </summary>
public sealed class ShapeOnBarrelShoot : VlyBaseShot
{
    [Setting("Seconds from one place to the next.")] float _delayBetween = 0.1f;
    [Setting("Degrees in a physics step.")] float _rotateSpeed = 10;
    [Setting("Its places are those of the figure.")] ASpawnedStyle _spawnedStyle;
    [Setting("The turrets look at the squad first.")] bool _firstAngleTowardTarget;
    [Setting("A turret turns to the next place.")] bool _aimTowardShape = true;
    [Setting("The figure lies on the ground.")] bool _targetZeroOnZ;
    [Setting("Turns to the places.")] Transform? _defaultTurretJoin;
    [Setting("The muzzle.")] Transform? _defaultBarrel;
    [Setting("Template of the bullets, which stop at their place.", Required = true)] SceneObject _defaultBullet;
    [Setting("Each place has a barrel of its own.")] bool _usingMultipleBarrel;
    [Setting("In the order of the places; the first one comes again after the last.")] ShapeOnBarrelShootPreset[] _presets = [];

    readonly List<Vector3> _places = [];
    int _shootCounter;

    protected override string? Mistake =>
        _defaultBullet.Get<TargetStopBullet>() is null ? $"\"{_defaultBullet.Name}\" is no TargetStopBullet."
        : _usingMultipleBarrel && _presets.Length == 0 ? "presets is empty; each place has a barrel of its own." : base.Mistake;

    protected override IEnumerable<Wait> Volley()
    {
        _shootCounter = 0;
        Lay();
        while (_shootCounter < _places.Count)
        {
            // _bulletNum counts for each place here, not for the whole volley.
            for (int i = 0; i < _bulletNum; i++) FireAt(_places[_shootCounter]);
            // Raised before the wait, so that the turret turns to the next place meanwhile.
            _shootCounter++;
            if (_shootCounter < _places.Count) yield return Wait.StepSeconds(_delayBetween);
        }
    }

    protected override void FireSingle()
    {
        // Fires nothing while no places are laid, or once the last one is done.
        if (_shootCounter < _places.Count) FireAt(_places[_shootCounter]);
    }

    protected override void OnStep()
    {
        if (!IsShooting || !_aimTowardShape || _shootCounter >= _places.Count || Turret is not { } turret) return;
        // Makes degrees a second of degrees a step: at steps of 0.02 seconds, 10 becomes 500.
        Heading.TurnTo(turret, _places[_shootCounter], _rotateSpeed / GameTime.StepLength);
    }

    /// <summary>
    /// With 3 presets, place 4 takes preset 1. Mistake stops a shot with an empty list, for which
    /// the remainder would divide by zero.
    /// </summary>
    ShapeOnBarrelShootPreset? Preset => _usingMultipleBarrel ? _presets[_shootCounter % _presets.Length] : null;

    Transform? Turret => Preset?.turretRotateJoin ?? _defaultTurretJoin;

    void Lay()
    {
        // Stays 0 without a target, and the turrets then keep the way they look.
        float angle = 0;
        if (_firstAngleTowardTarget && TargetTransform is { } target)
        {
            angle = AngleTo(target);
            foreach (var turret in _presets.Select(static preset => preset.turretRotateJoin).Append(_defaultTurretJoin))
                if (turret is not null) Heading.SnapTo(turret, target.Position);
        }
        _places.Clear();
        foreach (var info in _spawnedStyle.GetInfoToSpawn(angle) ?? [])
        {
            // The places are fixed in the world here, so an object that moves during the volley
            // leaves its figure behind.
            var place = Transform.ToWorld(info.localOffsetPos);
            _places.Add(_targetZeroOnZ ? place.WithZ(0) : place);
        }
    }

    void FireAt(Vector3 place)
    {
        var from = (Preset?.barrel ?? _defaultBarrel ?? Transform).Position;
        if (PoolServices.SpawnBullet(Preset?.bullet ?? _defaultBullet, from) is not TargetStopBullet bullet) return;
        // Set before the shot, so that the bullet has its place when it sets off.
        bullet.SetStopTarget(place);
        ShotBullet(bullet, new VlyFlight { speed = _bulletSpeed, angle = VlyUtil.GetAngleFromTwoPosition(from, place) });
    }
}
