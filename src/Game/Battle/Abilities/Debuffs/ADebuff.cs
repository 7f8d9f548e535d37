namespace Drellix.Game.Battle.Abilities;

/// <summary>A lasting effect that the squad's shots leave on an enemy. It ends with that one's life, also for whoever is taken from the pool next.</summary>
public abstract class ADebuff : IAffect
{
    /// <summary>World units that count as beside it.</summary>
    const float Reach = 4;

    Transform? _effect;

    protected BaseEnemy Enemy { get; private set; }

    public virtual void Execute(BaseEnemy baseEnemy) => Enemy = baseEnemy;

    public abstract void Renew();

    public virtual void Dispose() => HideEffect();

    /// <summary>Also while the enemy sleeps far from the picture.</summary>
    protected static Routine Run(IEnumerator<Wait> steps) => LevelManager.Instance.StartRoutine(steps);

    protected static DamageInfo Harm(float damage, DamageType type = DamageType.Normal) => new(damage, 0, WMGunType.Neutral, KilledBy.PlayerShot, type);

    /// <summary>Each of the others near it. Whoever dies leaves the list at once.</summary>
    protected void ForNeighbours(Action<BaseEnemy> act)
    {
        var place = Enemy.Transform.Position.Flat();
        var all = LevelManager.Instance.OnScreenEnemies;
        for (int i = all.Count - 1; i >= 0; i--)
            if (i < all.Count && all[i] != Enemy && Vector2.Distance(all[i].Transform.Position.Flat(), place) < Reach) act(all[i]);
    }

    /// <param name="offset">From its middle.</param>
    protected void ShowEffect(string name, Vector3 offset = default) =>
        _effect ??= PoolServices.SpawnEffectManual(name, Enemy.Transform.Position + offset, GameServices.RotIdentity, Enemy.Transform);

    protected void HideEffect()
    {
        if (_effect.IsAlive()) PoolServices.DespawnEffectManual(_effect);
        _effect = null;
    }
}
