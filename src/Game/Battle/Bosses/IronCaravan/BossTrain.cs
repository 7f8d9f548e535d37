namespace Drellix.Game.Battle.Bosses;

/// <summary>The engine of a train. Its parts show the damage; it falls with all its wagons.</summary>
public sealed class BossTrain : BaseBoss
{
    /// <summary>Seconds from one burst to the next.</summary>
    const float BetweenBursts = 0.5f;

    /// <summary>Share of its health that it keeps as long as nobody would see its end.</summary>
    const float Reserve = 0.03f;

    [Setting] BaseEnemy[] _wagons = [];
    [Setting("It falls only inside; anywhere without one.")] RectanglePath? _stage;
    [Setting("At a wagon that bursts.", PlaysOnce = true)] SceneObject _explodeEffect;

    bool IsSeen => _stage is null || _stage.Clamp(Transform.Position.Flat()) == Transform.Position.Flat();

    public override void TakeDamage(DamageInfo damage)
    {
        if (IsDestroyed()) return;
        ApplyDamage(damage, out _);
        FireHitSignals();
        if (IsDestroyed()) Die(damage.killedBy);
    }

    /// <summary>Bursts the wagons one after the other, in any order.</summary>
    public void Explode() => StartRoutine(Bursts());

    protected override float AfterDefend(float damageIncome)
    {
        float damage = base.AfterDefend(damageIncome);
        return IsSeen ? damage : MathF.Min(damage, MathF.Max(0, Health - MaxHealth * Reserve));
    }

    /// <summary>The level is won with the engine, so whatever counts dead units has to hear of the wagons first.</summary>
    protected override void Die(KilledBy killedBy)
    {
        foreach (var wagon in _wagons) wagon.KnockOut();
        base.Die(killedBy);
    }

    IEnumerator<Wait> Bursts()
    {
        var left = _wagons.ToList();
        while (left.Count > 0)
        {
            yield return Wait.Seconds(BetweenBursts);
            var wagon = World.Random.Pick(left);
            left.Remove(wagon);
            PoolServices.SpawnEffect(_explodeEffect, wagon.Transform.Position);
            wagon.ForceStopActions();
            (wagon as WagonSlot)?.Burst();
        }
    }
}
