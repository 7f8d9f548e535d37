/*
 * Fires a single shot in each run by default and sends every few of them through `shotSpecial`
 * instead of the base class. Execute clears `_fired` for the new run, while `_shootCount` carries
 * on, so the special shots keep their rhythm across runs.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Some slow shots at the squad, of which every few are special.</summary>
public class Boss05Phase1Shotting : ABossShooting
{
    /// <summary>Seconds.</summary>
    const float BetweenShots = 2;

    const float Close = 0.01f;

    [Setting("Degrees a second.")] float _rotateSpeed = 135;
    [Setting("Fires the special shots.")] AEnemyShootStrategy shotSpecial;
    [Setting("Every so many shots one is special; 0 for none.")] int _intervalShootSpecial = 3;

    /// <summary>It runs on from one execution to the next.</summary>
    int _shootCount;
    int _fired;

    public Boss05Phase1Shotting() => _noShot = 1;

    protected override float Delay => BetweenShots;

    protected override bool HasVolleys => false;

    public void ReSetShootCount() => _shootCount = 0;

    public override void Execute()
    {
        _fired = 0;
        base.Execute();
    }

    protected override bool IsOver() => _fired >= _noShot;

    protected override bool MayBegin() => IsFacing(Close);

    protected override void Turn() => Heading.TurnTo(rotateBody, AimPoint, _rotateSpeed);

    protected override void Release()
    {
        _fired++;
        _shootCount++;
        // Both counts have already gone up, so with an interval of 3 the 3rd, 6th and 9th shots
        // are special and the first is not. Testing for 0 first keeps the remainder from dividing
        // by zero.
        if (_intervalShootSpecial > 0 && _shootCount % _intervalShootSpecial == 0) shotSpecial.Shoot();
        else base.Release();
    }

    protected override void OnPlayerTransChange()
    {
        base.OnPlayerTransChange();
        shotSpecial.Init(barrel, Target);
    }
}
