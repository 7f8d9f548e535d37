/*
 * Shot starts one endless routine for each gun, so the two roll their chances independently and go
 * on until StopShot.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Two guns that look down and fire now and then.</summary>
public sealed class Boss20Phase3SpreadShot : Component
{
    [Setting] WagonSMG _firstSMG, _secondSMG;
    [Setting("Seconds for which a gun then rests.")] float _coolDownTime = 0.99f;
    [Setting("Seconds from one chance to the next.")] float _activeInterval = 0.2f;
    [Setting("Percent.")] int _activeChance = 30;

    public void Shot()
    {
        StartRoutine(Fire(_firstSMG));
        StartRoutine(Fire(_secondSMG));
    }

    public void StopShot() => StopRoutines();

    IEnumerator<Wait> Fire(WagonSMG gun)
    {
        const float Speed = 3;
        for (float left = 1; left > 0; left -= GameTime.StepLength)
        {
            gun.RotateToTarget(Heading.OfUnit(-Vector3.UnitY), Speed);
            yield return Wait.Step;
        }
        while (true)
        {
            yield return Wait.StepSeconds(_activeInterval);
            if (!GameServices.GetResultByRate(_activeChance)) continue;
            gun.Shot(WagonSMG.FIVE_WAVING_BULLET_GUN);
            // The next chance comes after this rest and one more interval, so two shots of a gun
            // lie at least about 1.19 seconds apart.
            yield return Wait.StepSeconds(_coolDownTime);
        }
    }
}
