namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns a rig of guns on by an eighth, then all of them fire.</summary>
public sealed class RotateGunShootStrategy : MultipleShootStrategy
{
    /// <summary>Degrees; and how many of them in a physics step.</summary>
    const float Turn = 45, Speed = 1.8f;

    [Setting("Carries the guns.", Required = true)] Transform _gunRig;

    public override void Shoot() => StartRoutine(TurnAndShoot());

    public override void StopShoot()
    {
        StopRoutines();
        base.StopShoot();
    }

    IEnumerator<Wait> TurnAndShoot()
    {
        for (float turned = 0; turned < Turn; turned += Speed)
        {
            _gunRig.LocalRotation *= Rotations.FromEuler(0, -Speed, 0);
            yield return Wait.Step;
        }
        base.Shoot();
    }
}
