/*
 * Shoots missiles at the airship handed in through SetTarget. An airship wave with missiles left
 * sets CanBeActive, contacts with the zone set _isActive, and OnStep works while both hold and the
 * target lives. It then turns the radar, counts the time and at ActiveTime calls SpawnMissile,
 * which takes a slot from _left and starts Launch for the flight and the damage. Once _left is
 * empty the site shuts for good, since later waves are turned away. Height runs along negative Z.
 */
namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>
/// A site whose missiles bring down one airship. In the wave of the airships it waits for the squad: while that stands in its zone, one missile
/// after the other goes up, as long as there is somebody to shoot at.
/// </summary>
public sealed class AirDefenseMissileSystem : Component, IChecked
{
    /// <summary>Percent of the airship's full health that a missile takes.</summary>
    const float DamagePercent = 30;

    [Setting("Template of a missile.")] SceneObject _missilePrefab;
    [Setting("Where missiles wait.", Required = true)] Transform[] _missileSlots = [];
    [Setting("One for each place where a missile waits.")] MissileSlotCover[] _missileSlotCovers = [];
    [Setting("One for each place where a missile waits.")] SceneObject[] _missileCountIndicator = [];
    [Setting("Calls to the zone while there is an airship.")] SceneObject _sign;
    [Setting] Transform _radar;
    [Setting("Where it looks from.")] Transform _radarCenterPoint;
    [Setting("From there to the airship, one unit long along its forward axis.")] Transform _indicator;
    [Setting] MissileSignalLight _signalLight;
    [Setting("A ring that empties until the next missile.")] Sprite _progressCircle;
    [Setting("World units that a missile climbs.")] float _missileFlyHeight = 40;
    [Setting("Seconds of its dive.")] float _missileFlyTime = 2;
    [Setting("At the target.", PlaysOnce = true)] SceneObject _explodeEffect;
    [Setting("At the site.", PlaysOnce = true)] SceneObject _spawnMissileEffect;
    [Setting("Degrees a second.")] float _radarRotateSpeed = 180;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly MissionConfigsBlueprint _configsBlueprint;

    /// <summary>
    /// Slots that still hold a missile. Its count also says which sign goes out next and when the
    /// site is spent.
    /// </summary>
    readonly List<int> _left = [];
    BomberAirship? _target;
    float _activeTimer;
    /// <summary>
    /// Kept up to date outside a wave too, so a wave that begins with the squad already in the zone
    /// lights the lamp at once.
    /// </summary>
    bool _isActive;

    /// <summary>The airships are there, and so are missiles.</summary>
    public bool CanBeActive { get; private set; }

    /// <summary>Where the squad has to stand now; null while the site needs nobody.</summary>
    public Vector3? Call => CanBeActive && HasTarget ? _sign.Transform.Position : null;

    /// <summary>Seconds in the zone for each missile.</summary>
    float ActiveTime => _configsBlueprint.ActiveSAMTime;

    /// <summary>The squad stands in its zone, and there is somebody to shoot at.</summary>
    public bool IsWorking => CanBeActive && _isActive && HasTarget;

    bool HasTarget => _target.IsAlive() && !_target.IsDestroyed();

    public IEnumerable<string> Check()
    {
        // SpawnMissile uses the number of a slot for covers and signs as well, so a shorter array
        // would fail there.
        if (_missileSlotCovers.Length != _missileSlots.Length || _missileCountIndicator.Length != _missileSlots.Length)
            yield return $"{_missileSlots.Length} slots have {_missileSlotCovers.Length} covers and {_missileCountIndicator.Length} signs.";
    }

    /// <summary>
    /// Missiles already in the air keep the airship they were launched at, as Launch holds its own
    /// reference.
    /// </summary>
    public void SetTarget(BomberAirship target) => _target = target;

    protected override void OnCreated()
    {
        _left.AddRange(Enumerable.Range(0, _missileSlots.Length));
        ShowWork(false);
        _signalBus.Subscribe<DefenseNewWaveSignal>(OnStartNewWave);
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.IsSquad()) return;
        _isActive = true;
        if (CanBeActive) _signalLight.ActiveLight();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (!contact.Other.IsSquad()) return;
        _isActive = false;
        if (CanBeActive) _signalLight.Flickering();
    }

    protected override void OnStep()
    {
        if (!CanBeActive) return;
        _sign.SetActive(HasTarget);
        bool isWorking = IsWorking;
        ShowWork(isWorking);
        if (!isWorking)
        {
            // Leaving the zone or losing the target forfeits the time gathered so far; the next
            // missile needs the full ActiveTime again.
            _activeTimer = 0;
            _radar.LocalEuler += new Vector3(0, _radarRotateSpeed * GameTime.StepLength, 0);
            return;
        }
        Heading.TurnTo(_radar, _target!.Transform.Position, _radarRotateSpeed);
        PointAt(_target.RotateBody.Position);
        _activeTimer += GameTime.StepLength;
        // Half of ActiveTime gives 180 degrees; the clamp catches the step that runs past the end.
        _progressCircle.Material.Arc = 360 * Math.Clamp(_activeTimer / ActiveTime, 0, 1);
        if (_activeTimer < ActiveTime) return;
        _activeTimer = 0;
        SpawnMissile(_target);
    }

    void OnStartNewWave(DefenseNewWaveSignal signal)
    {
        if (signal.waveType != WaveType.Airship || _left.Count == 0) return;
        CanBeActive = true;
        if (_isActive) _signalLight.ActiveLight();
        else _signalLight.Flickering();
    }

    void SpawnMissile(BomberAirship target)
    {
        int slot = World.Random.Pick(_left);
        _left.Remove(slot);
        _missileSlotCovers[slot].JumpOut();
        // Signs go out from the last to the first, whichever slot fires: of four, the first shot
        // leaves three in _left and hides sign 3. The count must therefore be read after the
        // removal.
        _missileCountIndicator[_left.Count].Hide();
        StartRoutine(Launch(_missileSlots[slot].Position, target));
        if (_left.Count > 0) return;
        // From here on OnStep returns at its first check, so sign, ring and pointer have to be
        // hidden now.
        CanBeActive = false;
        _sign.Hide();
        ShowWork(false);
        _signalLight.DeActiveLight();
    }

    void ShowWork(bool isOn)
    {
        _progressCircle.Object.SetActive(isOn);
        _indicator.Object.SetActive(isOn);
    }

    void PointAt(Vector3 airship)
    {
        var way = airship - _radarCenterPoint.Position;
        _indicator.Place(_radarCenterPoint.Position, Rotations.Look(way, -Vector3.UnitZ));
        // An airship 25 units away stretches the pointer to 25 along its forward axis, so that it
        // ends there.
        _indicator.LocalScale = new Vector3(1, 1, way.Length());
    }

    /// <summary>A missile whose target is gone goes off where that was.</summary>
    IEnumerator<Wait> Launch(Vector3 from, BomberAirship target)
    {
        // Fixed at launch, with a random offset; the aim does not follow an airship that moves on.
        var aim = target.RotateBody.Position + World.Random.InDisc().At(0);
        AudioManager.Play2DSfx("site_launch");
        PoolServices.SpawnEffect(_spawnMissileEffect, from, GameServices.RotIdentity);
        var missile = World.Content.Make(_missilePrefab).Get<MissileEngine>()!;
        // Up is negative Z: from a slot at Z 0, the default height hands over a point at Z -40.
        yield return Wait.For(missile.StartRoutine(missile.CoShoot(_missileFlyTime, from, from - Vector3.UnitZ * _missileFlyHeight, aim)));
        missile.Object.Destroy();
        PoolServices.SpawnEffect(_explodeEffect, aim, GameServices.RotIdentity);
        // Asked again because the target may have gone during the flight. The damage does not
        // depend on how far the airship is from the aim by then.
        if (target.IsAlive() && !target.IsDestroyed()) target.TakeDamage(new DamageInfo(0, DamagePercent, WMGunType.Neutral));
    }
}
