/*
 * Turns the boss to the squad and throws with one of two pairs of animator and strategy. Work
 * picks the pair and waits until the body faces the squad and the animator reports the shot;
 * meanwhile Step does the turning, as long as _isTurning is set. Stopping rests both animators and
 * stops both strategies, whichever was in use.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Throws grenades at the squad; every few times it throws something else.</summary>
public sealed class Boss35ThrowGrenadeAction : ARoutineAction
{
    /// <summary>Degrees in a physics step, and how far it may still look elsewhere when it throws.</summary>
    const float TurnSpeed = 5, Close = 0.001f;

    [Setting("Turns to the squad.", Required = true)] Transform _rotateBody;
    [Setting("The hand.", Required = true)] Transform _barrel;
    [Setting("Says when a grenade leaves.", Required = true)] BossShootAnimator _normalShootAnimator, _specialShootAnimator;
    [Setting(Required = true)] AEnemyShootStrategy _normalShootStrategy, _specialShootStrategy;
    [Setting("Throws of a usual turn.")] int _normalShootTimes = 1;
    [Setting("Seconds from one throw to the next.")] float _delayBetweenNormalShoot = 0.8f;
    [Setting("Usual turns before each special one.")] int _normalTimesOnSpecialTime = 1;
    [Inject] readonly PlayerTransform _playerTrans;

    /// <summary>Runs since the boss was made: they also count on over phases.</summary>
    int _times;

    /// <summary>
    /// Work waits for IsFacing, which Step can bring about only while this is true.
    /// </summary>
    bool _isTurning;

    public override void Init(long id, SignalBus signalBus)
    {
        base.Init(id, signalBus);
        OnPlayerTransChange();
    }

    /// <summary>
    /// Hands both strategies the barrel and the present target, at the start from Init and again
    /// when the squad's transform changes.
    /// </summary>
    protected override void OnPlayerTransChange()
    {
        _normalShootStrategy.Init(_barrel, _playerTrans.Value);
        _specialShootStrategy.Init(_barrel, _playerTrans.Value);
    }

    protected override IEnumerator<Wait> Work()
    {
        _times++;
        _isTurning = true;
        // With 1 usual turn before each special one, runs 2, 4 and 6 are special; with 2 it is
        // runs 3, 6 and 9.
        bool isSpecial = _times % (_normalTimesOnSpecialTime + 1) == 0;
        var (animator, strategy) = isSpecial ? (_specialShootAnimator, _specialShootStrategy) : (_normalShootAnimator, _normalShootStrategy);
        for (int i = 0; i < (isSpecial ? 1 : _normalShootTimes); i++)
        {
            // The wait lies between throws, so the first has none. The squad may have moved in the
            // meantime, so the facing is checked again for each throw.
            if (i > 0) yield return Wait.StepSeconds(_delayBetweenNormalShoot);
            while (!IsFacing()) yield return Wait.Step;
            animator.TriggerShoot();
            while (!animator.TriggeredShot) yield return Wait.Step;
            strategy.Shoot();
            animator.Rest();
        }
        // The body keeps its direction while the last animation runs out.
        _isTurning = false;
        yield return Wait.StepSeconds(animator.WaitAnimatorEnd);
    }

    protected override void Step()
    {
        base.Step();
        if (_isTurning) _rotateBody.Rotation = Rotations.Toward(_rotateBody.Rotation, Ahead(), TurnSpeed);
    }

    protected override void OnStopped()
    {
        _isTurning = false;
        _normalShootAnimator.Rest();
        _specialShootAnimator.Rest();
        _normalShootStrategy.StopShoot();
        _specialShootStrategy.StopShoot();
    }

    Quaternion Ahead() => Heading.OfUnit(_playerTrans.GetPosition - _rotateBody.Position);

    bool IsFacing() => Rotations.AreNear(_rotateBody.Rotation, Ahead(), Close);
}
