using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Units;

public enum AggroType
{
    /// <summary>It comes after the player.</summary>
    SearchNDestroy = 0,

    /// <summary>It fights from where it stands.</summary>
    HoldPosition = 1,
}

/// <summary>
/// An enemy unit: soldier, vehicle, emplacement or boss. The rest of the class is about its hits and its end, about its script,
/// and about its brain. What it tells its own components stays with it; the rest goes on to the battle.
/// </summary>
[Partner]
public partial class BaseEnemy : BuffHolder, ICombat, IVulnerably
{
    [Setting("Row in the tables of enemies and bosses.", RowOf = EnemyBlueprint.Tables)] int _id;
    [Setting("Share of the health in its row: for bodies that follow one another, and for fights that take long by themselves.")] float _healthShare = 1;
    [Setting("A boss withstands more, and its end is the end of the level.")] bool _isBoss;
    [Setting] ActsControl? _acts;
    [Setting] public AEnemyAnimator? Animator { get; private set; }
    [Setting("Radius in world units. Guns and drones add it to their range.")] public float EnemySize { get; private set; } = 0.5f;
    [Setting("World units from the ground to its top.")] public float EnemyHeight { get; private set; } = 1.9f;
    [Setting("Where shots aim; its collider by itself.")] Transform? colliderTarget;
    [Setting("Turns to where the unit goes.")] Transform? rotateBody;

    SignalBus _signal;
    EnemyBlueprint _blueprint;
    IDamageFilter _filter;
    EnemyStatLevelModifier _levelModifier;
    float _healthBonus;
    Quaternion _facing;

    [Inject]
    void Constructor(SignalBus signal, EnemyBlueprint blueprint, EnemyState enemyState, IDamageFilter filter, EnemyStatLevelModifier enemyStatLevelModifier)
    {
        _signal = signal;
        _blueprint = blueprint;
        EnemyState = enemyState;
        _filter = filter;
        _levelModifier = enemyStatLevelModifier;
    }

    public int Id { get => _id; init => _id = value; }

    public bool IsBoss { get => _isBoss; init => _isBoss = value; }

    /// <summary>Added to the score by which the squad's guns choose.</summary>
    public float Priority => GetEnemyRecord().Priority;

    /// <summary>The models of its body, shown or not.</summary>
    public List<Mesh> Looks => field ??= Object.GetAllBelow<Mesh>(withInactive: true);

    /// <summary>What turns while the unit itself keeps its rotation.</summary>
    public Transform RotateBody => rotateBody ?? Transform;

    public EnemyState EnemyState { get; private set; }

    /// <summary>The level leaves it awake wherever it is.</summary>
    public bool IsIgnoreVisibility => EnemyState.IsPatrol;

    public EnemyRecord GetEnemyRecord() => _blueprint[_id];

    public Transform GetColliderTarget() => colliderTarget ??= Object.GetBelow<Collider>(withInactive: true)?.Transform ?? Transform;

    /// <summary>Tells the unit itself something whose kind is only known at run time.</summary>
    public void FireSignal(object signal) => _signal.FireObject(signal);

    protected override void OnCreated()
    {
        base.OnCreated();
        _signal.Subscribe<PlayerExecuteSignal>(OnExecute);
        _facing = RotateBody.LocalRotation;
    }

    /// <summary>One that died comes back whole, and looks the way it did at first.</summary>
    protected override void OnEnabled()
    {
        if (IsDestroyed())
        {
            TakeHealthBonus();
            rotateBody?.LocalRotation = _facing;
        }
        var record = GetEnemyRecord();
        _combat.Bind(_blueprint.GetHealth(_id) * _healthShare, record.Def, record.DamageWeakness);
        _isDead = false;
        _started = false;
        _activated = true;
        AnnounceHealth();
        _acts?.Reload();
        if (IsStunned) Pause();
        else Resume();
        ForceEndStunBuff();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        AnnounceHealth();
        _acts?.Init();
    }

    /// <summary>A unit that has waited in its pool begins each life with what the battle adds by then.</summary>
    void TakeHealthBonus()
    {
        _combat.AddRuntimeBuffHealth(_levelModifier.HealthAdditional - _healthBonus);
        _healthBonus = _levelModifier.HealthAdditional;
    }
}
