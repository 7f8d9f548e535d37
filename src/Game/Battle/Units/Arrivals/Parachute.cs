using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>The motion with which a parachute opens.</summary>
public enum ParachuteAnimationStyle { Normal = 0, Short = 1 }

/// <summary>Carries one soldier from where it stands down to the ground.</summary>
public sealed class Parachute : Component, IChecked
{
    [Setting("Where the soldier hangs.")] Transform _parachuteAnchor;
    [Setting("Template of the soldier.")] SceneObject _enemyToDropPrefab;
    [Setting("The way down over the time.")] Curve _curve = new(Vector2.Zero, Vector2.One);
    [Setting] Animator? _parachuteAnimator;
    [Setting] ParachuteAnimationStyle _style;

    public IEnumerable<string> Check()
    {
        if (_enemyToDropPrefab.Get<BaseEnemy>() is null) yield return $"\"{_enemyToDropPrefab.Name}\" is no unit.";
    }

    /// <param name="landingTime">Seconds.</param>
    /// <param name="signals">On which the battle hears of the landing.</param>
    public void Drop(float landingTime, SignalBus signals)
    {
        Object.Show();
        _parachuteAnimator?.SetTrigger(Animator.IdOf(_style.ToString()));
        var soldier = Reinforcements.Bring(_enemyToDropPrefab, _parachuteAnchor.Position, _parachuteAnchor);
        StartRoutine(FallingDown(soldier, landingTime, signals));
    }

    protected override void OnStarted() => Object.Hide();

    IEnumerator<Wait> FallingDown(BaseEnemy soldier, float landingTime, SignalBus signals)
    {
        var ground = (Transform.Position - Vector3.UnitX).WithZ(0);
        Transform.MoveTo(ground, landingTime).WithEase(_curve);
        // His own start puts the animation to rest first.
        yield return Wait.NextPlayedFrame;
        soldier.Animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_PARACHUTE);
        yield return Wait.Seconds(landingTime);
        soldier.Transform.Position = soldier.Transform.Position.WithZ(0);
        soldier.Animator?.SetMovement(AEnemyAnimator.MOVE_VALUE_IDLE);
        Reinforcements.Announce(soldier, signals);
        Object.Hide();
    }
}
