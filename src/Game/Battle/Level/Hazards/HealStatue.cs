/*
 * Counts how long one side alone holds the ring, heals that side, then counts how long the statue
 * rests. Until _triggered is set, each step adds to _held; both sides or nobody in the ring puts
 * it back to zero. Heal switches to resting, and Rest alone switches back, so the two counts never
 * run in the same step.
 */
using Drellix.Game.Battle.Combat.BuffSystem;

namespace Drellix.Game.Battle.Level;

/// <summary>Heals the side that holds its ring alone, friend or foe. Afterwards it is dark, for a while or for good.</summary>
public sealed class HealStatue : AHazardGround
{
    const string Sound = "statue_heal";

    /// <summary>Seconds that its light outlives its strength.</summary>
    const float Afterglow = 5;

    [Setting("Shown while it has its strength.")] SceneObject _activeObj;
    [Setting("Shown while it has none.")] SceneObject? _spentObj;
    [Setting("Seconds to hold it; 0 heals whoever comes first.")] float _holdTime;
    [Setting("Seconds until it has its strength again; 0 for never.")] float _restTime;
    [Setting("Percent of an enemy's full health.")] float _enemyPercent = 40;
    [Setting("Shown on whoever is healed.")] SceneObject? _healEffect;
    [Inject] readonly DrellixPlayer _player;

    bool _triggered;
    float _held, _rested;

    protected override void OnStep()
    {
        if (_triggered) Rest();
        else if (HasSquad == HasEnemy) _held = 0;
        // A wreck holds nothing.
        else if (HasEnemy || !Squad.IsDestroyed())
        {
            _held += GameTime.StepLength;
            if (_held >= _holdTime) Heal();
        }
    }

    void Heal()
    {
        // From the next step on OnStep goes to Rest, and both counts start from zero for their
        // next use.
        _triggered = true;
        _held = _rested = 0;
        AudioManager.Play3DSfxAtTransform(Sound, Transform);
        if (HasSquad)
        {
            _player.AddBuff(BuffDefinition.HEAL_STATUE_BUFF, null, _player);
            Show(_player.Transform);
        }
        foreach (var enemy in Enemies)
        {
            enemy.TakeHeal(new HealInfo { percentageHeal = _enemyPercent });
            Show(enemy.Transform);
        }
    }

    void Rest()
    {
        // A statue that never recovers stops counting once it is past its afterglow; by then the
        // last branch has already put its light out.
        if (_restTime <= 0 && _rested > Afterglow) return;
        _rested += GameTime.StepLength;
        // With a rest of 8 seconds it goes dark after 4 and is ready at 8; with 20 it goes dark
        // after 5.
        if (_restTime > 0 && _rested >= _restTime)
        {
            _triggered = false;
            Light(true);
        }
        else if (_rested > MathF.Min(Afterglow, _restTime > 0 ? _restTime / 2 : Afterglow)) Light(false);
    }

    void Light(bool isLit)
    {
        _activeObj.SetActive(isLit);
        _spentObj?.SetActive(!isLit);
    }

    void Show(Transform healed)
    {
        if (_healEffect is not null) PoolServices.SpawnEffect(_healEffect, healed.Position, GameServices.RotIdentity, healed);
    }
}
