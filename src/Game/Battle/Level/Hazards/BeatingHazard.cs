namespace Drellix.Game.Battle.Level;

/// <summary>
/// Strikes its ground again and again, each time after a warning: a hammer, spikes, a bolt, a stone. All with the same beat keep
/// step, wherever they stand. It rests while the squad is far away. Who strolls at his post keeps off it.
/// </summary>
public sealed class BeatingHazard : AHazardGround, IChecked, IDanger
{
    /// <summary>World units up and down the road in which it works.</summary>
    const float Awake = 34;

    [Setting("Seconds from one blow to the next.")] float _beat = 2.4f;
    [Setting("Seconds by which it is behind the others.")] float _late;
    [Setting("Further seconds for each world unit that it stands further up the map, so that blows run along the road.")] float _wave;
    [Setting("Seconds between the warning and the blow.")] float _warning = 0.8f;
    [Setting("Seconds in which the ground goes on to hurt whoever enters; 0 for a single blow.")] float _duration;
    [Setting("Percent of the vehicle's full health.")] float _squadPercent = 12;
    [Setting("Percent of an enemy's full health.")] float _enemyPercent = 50;
    [Setting("The warning.")] Calls _onWarn = new();
    [Setting("The blow.")] Calls _onStrike = new();
    [Setting("After its duration.")] Calls _onEnd = new();
    [Inject] readonly PlayerTransform _playerTransform;

    long _beatSteps, _start, _strike, _end;
    bool _isWarning, _isStriking;

    /// <summary>At rest it is ground to cross, not to stay on.</summary>
    public DangerArea? Danger => _squadPercent > 0 ? DangerArea.Of(Get<Collider>(), hurtsInPassing: _isWarning || _isStriking) : null;

    /// <summary>Whether it strikes enemies there, or less than so many world units beside it.</summary>
    public bool Strikes(Vector2 place, float room) =>
        _enemyPercent > 0 && Get<Collider>() is { } ground && Vector2.Distance(ground.ClosestPoint(place), place) < room;

    public IEnumerable<string> Check()
    {
        if (_warning < 0.6f) yield return $"a warning of {_warning} s is too short to get away; give it 0.6 or more.";
        if (_warning + _duration >= _beat) yield return $"a beat of {_beat} s has no room for {_warning} s of warning and {_duration} s of harm.";
    }

    protected override void OnEnabled() => World.Part<List<BeatingHazard>>().Add(this);

    protected override void OnDisabled()
    {
        base.OnDisabled();
        World.Part<List<BeatingHazard>>().Remove(this);
    }

    protected override void OnStarted()
    {
        _beatSteps = GameTime.StepsIn(_beat);
        _strike = GameTime.StepsIn(_warning);
        _end = _strike + GameTime.StepsIn(_duration);
        // Blows fall together, whatever their warnings.
        long late = (long)MathF.Round((_late + _wave * Transform.Position.Y) / GameTime.StepLength) - _strike;
        _start = (late % _beatSteps + _beatSteps) % _beatSteps;
    }

    protected override void OnStep()
    {
        long now = (World.Time.Step - _start) % _beatSteps;
        if (now == 0) Warn();
        else if (now == _strike && _isWarning) Strike();
        else if (now == _end && _isStriking) End();
    }

    protected override void OnSquadEntered()
    {
        if (_isStriking) Squad.TakeDamage(new DamageInfo(0, _squadPercent, WMGunType.Neutral));
    }

    protected override void OnEnemyEntered(BaseEnemy enemy)
    {
        if (_isStriking) enemy.TakeDamage(new DamageInfo(0, _enemyPercent, WMGunType.Neutral));
    }

    void Warn()
    {
        if (MathF.Abs(_playerTransform.Squad.Position.Y - Transform.Position.Y) > Awake) return;
        _isWarning = true;
        _onWarn.Run();
    }

    void Strike()
    {
        _isWarning = false;
        _isStriking = _duration > 0;
        _onStrike.Run();
        HurtAll(_squadPercent, _enemyPercent);
    }

    void End()
    {
        _isStriking = false;
        _onEnd.Run();
    }
}
