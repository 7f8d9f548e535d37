/*
 * Protects the owner while the skill runs and strikes random targets near it with stunning bolts
 * at intervals. Active puts the reduction on and DeActive takes it off, while OnStep counts the
 * time between volleys. Strike has FindTargets and Consider refill _targets, then draws from that
 * list until the bolts or the targets run out.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Abilities;

/// <summary>During the skill the vehicle takes less damage, and bolts stun some of those around it.</summary>
public sealed class MaelstromPassive1() : ASkillActivePassive(VehicleConstants.MAELSTROM, 1)
{
    const int STUN_BUFF_ID = 88;

    /// <summary>Percent of each hit.</summary>
    const float Protection = 15;

    [Setting("Seconds from one volley to the next.")] float _betweenTime = 1.2f;
    [Setting("World units.")] float _range = 11;
    [Setting("Effect on each unit that is hit.", PlaysOnce = true)] SceneObject? _boltEffect;

    readonly StatBonus _reduction = new(StatModType.Flat, Protection);
    readonly List<Transform> _targets = new(32);
    float _counter;

    protected override void Active()
    {
        // Starts full, so the first volley comes with the next active step and not 1.2 seconds
        // later.
        _counter = _betweenTime;
        _reduction.PutOn(OwnerStats?.damageReduction);
    }

    protected override void DeActive() => _reduction.TakeOff();

    protected override void OnStep()
    {
        if (!IsActive) return;
        _counter += GameTime.StepLength;
        if (_counter < _betweenTime) return;
        _counter = 0;
        Strike();
    }

    static void Stun(IBuffHolder holder) => holder.AddBuff(STUN_BUFF_ID, null, holder);

    void Strike()
    {
        FindTargets();
        float damage = GetStat(SkillConstants.MAELSTROM_PS1_DPS) / 100;
        // Whichever runs out first ends the volley: a stat of 5 with 3 targets in range gives 3
        // bolts.
        for (int left = (int)GetStat(SkillConstants.MAELSTROM_PS1_NOF_TARGETS); left > 0 && _targets.Count > 0; left--)
        {
            var target = World.Random.Pick(_targets);
            // Without this, one volley could pick the same target twice.
            _targets.Remove(target);
            if (_boltEffect is not null) PoolServices.SpawnEffect(_boltEffect, target.Position, GameServices.RotIdentity);
            LinkedLightningBullet.Cast(Transform.Position, target, 1, damage, Stun);
        }
    }

    void FindTargets()
    {
        _targets.Clear();
        foreach (var enemy in LevelManager.Instance.OnScreenEnemies) Consider(enemy.GetColliderTarget(), enemy);
        foreach (var construct in LevelManager.Instance.OnScreenConstructs) Consider(construct.ColliderTarget, construct);
    }

    void Consider(Transform target, ICombat combat)
    {
        // Distance is taken between flattened positions, and a target exactly at the range still
        // counts.
        if (!combat.IsDestroyed() && Vector2.Distance(target.Position.Flat(), Transform.Position.Flat()) <= _range) _targets.Add(target);
    }
}
