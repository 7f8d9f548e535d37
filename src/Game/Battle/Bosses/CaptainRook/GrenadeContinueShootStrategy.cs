/*
 * Throws a series of equal grenades with a pause after each. Shoot starts the routine, which also
 * keeps IsShooting true until the last pause is over.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Throws one after the other. The moments may come from here or from an animation.</summary>
public sealed class GrenadeContinueShootStrategy : AGrenadeStrategy
{
    [Setting("Template of the grenade.", Required = true)] SceneObject bulletPrefab;
    [Setting("Seconds from one to the next.")] float delayBetween = 0.4f;
    [Setting] int shootTimes = 3;
    [Setting("An animation calls SingleShoot; else it throws by itself.")] bool _isAnimated;

    bool _isShooting;

    public override bool IsShooting => _isShooting;

    protected override IEnumerable<SceneObject> Grenades => [bulletPrefab];

    public override void Shoot() => StartRoutine(Continue());

    public void SingleShoot()
    {
        Throw(bulletPrefab);
        onFireEvent.Run();
    }

    public override void StopShoot()
    {
        StopRoutines();
        // A stopped routine does not reach its last line, so the flag is cleared here.
        _isShooting = false;
    }

    IEnumerator<Wait> Continue()
    {
        _isShooting = true;
        for (int i = 0; i < shootTimes; i++)
        {
            // When animated, the loop only keeps time: 3 times 0.4 seconds makes IsShooting true
            // for about 1.2 seconds.
            if (!_isAnimated) SingleShoot();
            yield return Wait.StepSeconds(delayBetween);
        }
        _isShooting = false;
    }
}
