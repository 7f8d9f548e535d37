namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns a rig of guns on by an eighth, then all of them fire.</summary>
public sealed class RotateGunShootStrategy : MultipleShootStrategy
{
    /// <summary>Degrees.</summary>
    const float Turn = 45;

    /// <summary>Physics steps in which it turns.</summary>
    const int Steps = 25;

    [Setting("Carries the guns.", Required = true)] Transform _gunRig;

    public override void Shoot() => StartRoutine(TurnAndShoot());

    public override void StopShoot()
    {
        StopRoutines();
        base.StopShoot();
    }

    IEnumerator<Wait> TurnAndShoot()
    {
        for (int step = 0; step < Steps; step++)
        {
            _gunRig.LocalRotation *= Rotations.FromEuler(0, -Turn / Steps, 0);
            yield return Wait.Step;
        }
        base.Shoot();
    }
}
