using Drellix.Engine.Tweens;

namespace Drellix.Game.Battle.Units;

/// <summary>A soldier in flames, who runs a little way and leaves his helmet there. He outlives the vehicle that he left.</summary>
public sealed class BurnedTroop : Component
{
    /// <summary>Seconds.</summary>
    const float RunTime = 2, StandTime = 1.5f;

    static readonly int _moveHash = Animator.IdOf("Move");

    [Setting] Animator _animator;

    /// <param name="delay">Seconds until he starts.</param>
    public void Run(Vector3 end, float delay)
    {
        // The body looks down the map at rest.
        Transform.Euler = Transform.Euler with { Z = Angles.FromUp((end - Transform.Position).Flat()) + 180 };
        StartRoutine(RunAndFall(end, delay));
    }

    IEnumerator<Wait> RunAndFall(Vector3 end, float delay)
    {
        yield return Wait.Seconds(delay);
        _animator.SetNumber(_moveHash, 1);
        yield return Wait.For(Transform.MoveTo(end, RunTime).WithEase(Ease.Linear));
        _animator.SetNumber(_moveHash, 0);
        yield return Wait.Seconds(StandTime);
        PoolServices.SpawnObject(EnemyDeadSMB.Headstone, Transform.Position.WithZ(0));
        PoolServices.DeSpawnEnemy(Object, destroyIfNotPooled: true);
    }
}
