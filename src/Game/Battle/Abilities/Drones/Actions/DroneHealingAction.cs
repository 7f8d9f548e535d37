/*
 * Brings the drone to a place below the squad and then repairs the squad in ticks. Step keeps
 * following the squad throughout; on the first arrival it starts Heal, which ends the action after
 * its last tick. OnStopped takes the effect off the squad again.
 */
namespace Drellix.Game.Battle.Abilities;

/// <summary>Flies below the squad and repairs it, a little each second.</summary>
public sealed class DroneHealingAction : ANormalAction
{
    /// <summary>Degrees in a physics step.</summary>
    const float TurnSpeed = 3;

    static readonly int _healStartHash = Animator.IdOf("HealStart"), _healStopHash = Animator.IdOf("HealStop");

    [Setting("Times that it repairs.")] int _healingTimes = 5;
    [Setting("Percent of full health, each time.")] float _hpHealPerSecond = 5;
    [Setting("On the squad.")] SceneObject? _healingEffect;
    [Setting("World units a second.")] float _followSpeed = 6;
    [Setting("Its place above the ground; below 0 is up.")] float _height = -3;
    [Setting("World units below the squad.")] float _distance = 3;
    [Setting("Turns to the squad.")] Transform _rotateBody;
    [Setting("On the drone, each time.")] Particles? _droneFixingEffect;
    [Setting] ADrone _drone;
    [Setting] Animator? _animator;
    [Inject] readonly PlayerCombat _playerCombat;

    Transform? _healingEffectTransform;
    bool _healed;

    public override void Execute()
    {
        base.Execute();
        // Without this a further run would follow the squad but not heal.
        _healed = false;
    }

    protected override void Step()
    {
        var player = _playerCombat.Transform.Position;
        var drone = _drone.Transform;
        var place = (player - Vector3.UnitY * _distance).WithZ(_height);
        // Looks where it flies, but at the squad once healing has begun or when it stands on its
        // place and has no way left.
        var way = (_healed || !(place - drone.Position).HasDirection() ? player : place) - drone.Position;
        _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Heading.OfUnit(way), TurnSpeed);
        drone.Position = Vectors.Toward(drone.Position, place, _followSpeed * GameTime.StepLength);
        // The distance is squared, so arrival means within about 0.32 world units.
        if (_healed || Vector3.DistanceSquared(drone.Position, place) >= 0.1f) return;
        // Set before the routine starts, so that later steps do not start a second one.
        _healed = true;
        StartRoutine(Heal());
    }

    IEnumerator<Wait> Heal()
    {
        var squad = _playerCombat.Transform;
        if (_healingEffect is not null) _healingEffectTransform = PoolServices.SpawnEffect(_healingEffect, squad.Position, GameServices.RotIdentity, squad);
        _animator?.SetTrigger(_healStartHash);
        for (int i = 0; i < _healingTimes; i++)
        {
            // The wait comes first: with the default settings the repairs fall after 1, 2, 3, 4
            // and 5 seconds, 25 percent in all.
            yield return Wait.Seconds(1);
            AudioManager.Play2DSfx("fast_heal");
            _playerCombat.Healing(0, _hpHealPerSecond, isExtra: false, includeFX: false);
            _droneFixingEffect?.Play();
        }
        End();
    }

    protected override void OnStopped()
    {
        _animator?.SetTrigger(_healStopHash);
        if (_healingEffectTransform.IsAlive()) PoolServices.DespawnEffectManual(_healingEffectTransform);
        // Forgotten, so that a later stop does not despawn the same effect again.
        _healingEffectTransform = null;
    }
}
