/*
 * Keeps a list of the buffs it hands out, so that when its time is up it can end them on holders
 * still alive and then despawn itself.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>A strike from above that follows its victim for some time and gives it buffs.</summary>
public sealed class OrbitalStrike : Component
{
    readonly List<(BuffHolder Holder, int Buff)> _given = [];
    Transform? _target;

    /// <param name="lifeTime">Seconds.</param>
    public void Init(Transform target, float lifeTime)
    {
        _target = target;
        StartRoutine(Last(lifeTime));
    }

    public void AddBuff(int buffID, IBuffHolder caster, BuffHolder target)
    {
        target.AddBuff(buffID, caster, target);
        _given.Add((target, buffID));
    }

    protected override void OnStep()
    {
        // Once the victim is gone, the strike stays at its last place until the time is up.
        if (_target.IsAlive()) Transform.Position = _target.Position;
    }

    IEnumerator<Wait> Last(float seconds)
    {
        yield return Wait.Seconds(seconds);
        foreach (var (holder, buff) in _given)
            if (holder.IsAlive()) holder.EndBuff(buff);
        // Otherwise a reused object would end buffs of its former use.
        _given.Clear();
        PoolServices.DeSpawnObject(Object);
    }
}
