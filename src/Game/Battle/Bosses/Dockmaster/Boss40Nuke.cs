/*
 * Runs one nuke each time its object is enabled: mark, explosion, harm, and by chance a field that
 * stays. Fall drives all of it and ends by giving the object back to the pool. Slow tells others
 * by signal when the squad enters or leaves the field. OnDisabled lifts the slowdown and hides the
 * effects, so the next use starts clean.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>A mark, then a blast, and sometimes a field is left that slows and burns whoever is in it.</summary>
public sealed class Boss40Nuke : Component, IDanger
{
    /// <summary>Seconds of the mark, and from the explosion to its harm.</summary>
    const float BlastDelay = 0.2f;

    [Setting("Row in the tables of enemies and bosses with the damage of the blast.", RowOf = EnemyBlueprint.Tables)] int _idEnemy;
    [Setting("World units to the edge of the squad.")] float _affectRange = 2;
    [Setting("Percent of the nukes that leave a field.")] int _rateElectricField = 30;
    [Setting("Seconds between two hits of the field.")] float _damageInterval = 0.5f;
    [Setting("Percent of full health that a hit of the field takes.")] float _electricDamage = 3;
    [Setting("Factor on the squad's speed in the field.")] float _slowRatio = 0.3f;
    [Setting("Seconds of the field.")] float _electricFieldExistTime = 13;
    [Setting("Seconds of the mark.")] float _warningTime = 0.7f;
    [Setting("The mark.", Required = true)] SceneObject _indicator;
    [Setting(Required = true)] SceneObject _explosion, _electricField;
    [Setting("With the blast.")] Calls _explodeEvent = new();
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerCombat _playerCombat;
    [Inject] readonly PlayerTransform _playerTransform;
    [Inject] readonly EnemyBlueprint _enemies;

    /// <summary>
    /// One object serves for all signals of this nuke; its values are rewritten before each is
    /// fired.
    /// </summary>
    readonly PlayerSpeedChangedSignal _speedChanged = new() { classType = typeof(Boss40Nuke) };
    bool _isSlowing, _isHarmful;

    /// <summary>
    /// Reported from the start of the mark, so that there is time to get away, and on through the
    /// field if one is left.
    /// </summary>
    public DangerArea? Danger => _isHarmful ? DangerArea.At(Transform.Position.Flat(), _affectRange) : null;

    bool IsPlayerInRange => GameServices.IsInSqrtRangeWithPlayerSize(Transform.Position, _playerTransform.Squad.Position, _affectRange);

    /// <summary>The next vehicle begins at full speed.</summary>
    protected override void OnCreated() => _signalBus.Subscribe<PlayerDieSignal>(() => _isSlowing = false);

    protected override void OnEnabled() => StartRoutine(Fall());

    protected override void OnDisabled()
    {
        Slow(false);
        _indicator.Hide();
        _explosion.Hide();
        _electricField.Hide();
    }

    IEnumerator<Wait> Fall()
    {
        _isHarmful = true;
        _indicator.Show();
        yield return Wait.StepSeconds(_warningTime);
        _indicator.Hide();
        _explosion.Show();
        yield return Wait.StepSeconds(BlastDelay);
        World.Shakes.Explosion(0.4f, 0.2f);
        _explodeEvent.Run();
        // Range is tested now, 0.9 seconds after the start by default, so a squad that left during
        // the mark or the explosion is not hurt.
        if (IsPlayerInRange) _playerCombat.TakeDamage(new DamageInfo(_enemies.GetDamage(_idEnemy), 0, WMGunType.Neutral));
        if (World.Random.Range(0, 100) < _rateElectricField)
        {
            _electricField.Show();
            // Stepped through within this routine, so the nuke goes back to the pool after the
            // field has ended.
            for (var field = Field(); field.MoveNext();) yield return field.Current;
        }
        else
        {
            _isHarmful = false;
            // Leaves the explosion time to be seen, as going back to the pool hides it.
            yield return Wait.StepSeconds(1);
        }
        PoolServices.DeSpawnObject(Object, destroyIfNotPooled: true);
    }

    /// <summary>Whoever comes in has one interval to leave.</summary>
    IEnumerator<Wait> Field()
    {
        float inside = 0;
        for (float time = 0; time < _electricFieldExistTime; time += GameTime.StepLength)
        {
            bool isInside = IsPlayerInRange;
            Slow(isInside);
            // Time counts without a break: leaving for a single step sets it back to 0. Whoever
            // stays for all 13 seconds takes about 26 hits of 3 percent.
            inside = isInside ? inside + GameTime.StepLength : 0;
            if (inside >= _damageInterval)
            {
                inside = 0;
                _playerCombat.TakeDamageByHealthPercent(_electricDamage, KilledBy.Other, WMGunType.Neutral);
            }
            yield return Wait.Step;
        }
    }

    void Slow(bool isOn)
    {
        // Signals go out on a change alone, though this is called in each step of the field.
        if (_isSlowing == isOn) return;
        _isSlowing = isOn;
        _speedChanged.plus = isOn;
        _speedChanged.valuePercent = isOn ? _slowRatio : 1;
        _signalBus.Fire(_speedChanged);
    }
}
