using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>Follows a victim for some time and carries a buff that is meant for it, so that the buff outlives the victim.</summary>
public sealed class OrbitalStrikeObject : BuffHolder
{
    Transform? _targetEnemy;

    /// <summary>Seconds.</summary>
    float _lifeTime, _lifeTimeCounter;

    /// <param name="lifeTime">Seconds.</param>
    public void Init(Transform targetEnemy, float lifeTime)
    {
        _targetEnemy = targetEnemy;
        _lifeTime = lifeTime;
        _lifeTimeCounter = 0;
    }

    public void Despawn()
    {
        ForceEndBuffs();
        PoolServices.DeSpawnObject(Object);
    }

    protected override void OnStep()
    {
        if (_lifeTime <= _lifeTimeCounter)
        {
            Despawn();
            return;
        }
        _lifeTimeCounter += GameTime.StepLength;
        if (_targetEnemy.IsAlive()) Transform.Position = _targetEnemy.Position;
    }
}
