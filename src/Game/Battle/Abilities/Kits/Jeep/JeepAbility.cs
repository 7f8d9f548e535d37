/*
 * Runs a launcher for as long as the skill is active. Activation opens it and sets the first
 * delay; UpdateAbility counts down and calls Fire at each interval. Fire gathers the targets
 * afresh, picks one at random and sends a pooled rocket from the next barrel to the spot where
 * that target stands.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Opens a launcher that fires a rocket at a time, each at a random target in sight.</summary>
public sealed class JeepAbility : NewVehicleAbility
{
    static readonly int _openHash = Animator.IdOf("OpenRocket"), _closeHash = Animator.IdOf("CloseRocket");

    [Setting("Where rockets leave, in turn.", Required = true)] Transform[] _barrels = [];
    [Setting("Template of a rocket.")] SceneObject _bullet;
    [Setting("World units of a rocket's arc.")] float _heightShoot = 8;
    [Setting("Layers that bar the view, as a mask.")] int _obstacleMask = LevelServices.RAYCAST_BLOCK_SIGHT_LAYER;
    [Setting("Of the launcher.")] Animator _jeepAnimator;
    [Setting("Of each launch.", Names = "Sound")] string _sfxLaunchRocket = "";
    [Setting("While the launcher is open.")] Particles? _openRocketFX;

    readonly List<Vector3> _targets = new(32);
    /// <summary>
    /// The range is kept squared; Consider takes the root.
    /// </summary>
    float _untilShot, _sqrRange;
    int _spawningBulletBarrel;

    public override int VehicleID => VehicleConstants.JEEP;

    /// <summary>Seconds between two rockets.</summary>
    public float TimeBetweenFiring { get; set; }

    protected override void SetUpConfigAbility()
    {
        TimeBetweenFiring = _skillStaticConfigs.JeepTimeBetweenFiring;
        _sqrRange = _skillStaticConfigs.JeepDetectSqrRange;
    }

    protected override void OnAbilityActive()
    {
        base.OnAbilityActive();
        _jeepAnimator.SetTrigger(_openHash);
        _openRocketFX?.Play();
        _untilShot = _skillStaticConfigs.JeepInitTime;
        _spawningBulletBarrel = 0;
    }

    protected override void UpdateAbility(float fixedDeltaTime)
    {
        _untilShot -= fixedDeltaTime;
        if (_untilShot > 0) return;
        // Added, not set, so that the overshoot of a step is not lost: at -0.01 with an interval
        // of 0.5 the next wait is 0.49. The interval is spent even if Fire finds nobody.
        _untilShot += TimeBetweenFiring;
        Fire();
    }

    protected override void OnDeActiveAbility()
    {
        base.OnDeActiveAbility();
        _jeepAnimator.SetTrigger(_closeHash);
        _openRocketFX?.Stop();
    }

    void Fire()
    {
        FindTargets();
        // Leaves before the barrel moves on, so a beat without targets skips none.
        if (_targets.Count == 0) return;
        var barrel = _barrels[_spawningBulletBarrel].Position;
        // With 4 barrels the index runs 0, 1, 2, 3 and then 0 again.
        _spawningBulletBarrel = (_spawningBulletBarrel + 1) % _barrels.Length;
        var rocket = PoolServices.SpawnAndInjectObject(_bullet, barrel).Object.Get<JeepRocket>()!;
        // The rocket is given a point, not the target, so later moves of the target are not passed
        // on to it.
        rocket.Shoot(barrel, World.Random.Pick(_targets), _heightShoot);
        if (_sfxLaunchRocket.Length > 0) AudioManager.Play2DSfx(_sfxLaunchRocket);
    }

    void FindTargets()
    {
        _targets.Clear();
        // Enemies count as points, constructs by their size.
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies)
            if (!enemy.IsDestroyed()) Consider(enemy.GetColliderTarget().Position, 0);
        foreach (var construct in LevelManager.Instance.OnScreenConstructs) Consider(construct.ColliderTarget.Position, construct.Size);
    }

    void Consider(Vector3 target, float size)
    {
        var from = Transform.Position.Flat();
        var way = target.Flat() - from;
        // Measured to the edge: a construct of size 3 with its middle 10 away counts as 7, and the
        // ray below stops at that edge instead of running on into the construct.
        float distance = way.Length() - size;
        // The size is already taken off the plain length, so the range is needed as a plain length
        // too: 100 allows 10.
        if (distance > MathF.Sqrt(_sqrRange)) return;
        // At 0 or less the vehicle already stands at or within the target's edge, and no way is
        // left for a ray to test.
        if (distance <= 0 || !World.Physics.Ray(from, way, distance, _obstacleMask, out _)) _targets.Add(target.WithZ(0));
    }
}
