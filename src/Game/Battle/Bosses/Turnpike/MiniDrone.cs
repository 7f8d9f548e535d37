namespace Drellix.Game.Battle.Bosses;

/// <summary>A drone that fights beside a boss. Shots cost it health, but only the end of the boss brings it down.</summary>
public sealed class MiniDrone : BaseEnemy
{
    const string BurstSound = "general_explode";

    /// <summary>Half of the pull, in world units a second, squared.</summary>
    const float HalfPull = 4.905f;

    /// <summary>World units below which it lies on the ground.</summary>
    const float Ground = 0.02f;

    /// <summary>Down the picture and into the ground.</summary>
    static readonly Vector3 _way = new(0, -0.7f, 0.7f);

    /// <summary>Degrees in a physics step, and how they grow in it.</summary>
    static readonly Vector3 _tumble = new(0.02f, 4, 2), _growingTumble = new(0, 0.08f, 0.04f);

    [Setting] Collider _collider2D;
    [Setting] ActsControl? _script;
    [Inject] readonly SignalBus _bus;

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        float taken = ApplyDamage(damage, out int state);
        ShowDamage(MathF.Ceiling(taken), damage.damageType, state);
        FireHitSignals();
    }

    public override void TakeAffectDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        float taken = ApplyDamage(damage, out int state);
        ShowDamage(MathF.Ceiling(taken), damage.damageType, state);
        FireHealthSignal();
    }

    public void Dead()
    {
        _bus.Fire(new EnemyDieSignal { enemy = this, killedBy = KilledBy.PlayerShot });
        _script?.ForceTakeEndAction();
    }

    /// <summary>It dies, tumbles out of the air and bursts on the ground.</summary>
    public void FallDown(SceneObject burst, float size = 1)
    {
        Dead();
        StartRoutine(Fall(burst, size));
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        _bus.Subscribe<EnemyUntargetableSignal>(OnTargetable);
    }

    /// <summary>Shots pass one at which nobody can aim.</summary>
    void OnTargetable(EnemyUntargetableSignal signal)
    {
        if (signal.baseEnemy == this) _collider2D.Object.Layer = signal.targetable ? Layers.Enemy : Layers.Default;
    }

    IEnumerator<Wait> Fall(SceneObject burst, float size)
    {
        var from = Transform.Position;
        var tumble = _tumble;
        for (float time = 0; Transform.Position.Z < Ground; time += GameTime.StepLength)
        {
            Transform.Position = from + _way * (HalfPull * time * time);
            Transform.LocalEuler += tumble;
            tumble += _growingTumble;
            yield return Wait.Step;
        }
        PoolServices.SpawnEffect(burst, Transform.Position, GameServices.RotIdentity, size);
        AudioManager.Play3DSfxAtPosition(BurstSound, Transform.Position);
        Object.Hide();
    }
}
