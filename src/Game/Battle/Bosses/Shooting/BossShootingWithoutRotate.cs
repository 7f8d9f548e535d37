namespace Drellix.Game.Battle.Bosses;

/// <summary>A gun that is fixed.</summary>
public sealed class BossShootingWithoutRotate : ABossShooting
{
    [Setting("Ends after some shots.")] bool _endAfterShots;
    [Setting("Shots after which it ends.")] int _shotTurn = 3;

    int _shotTurnTimer;

    public override bool IsEndless => !HasStop && !_endAfterShots;

    public override void Execute()
    {
        _shotTurnTimer = 0;
        base.Execute();
    }

    protected override bool IsOver() => base.IsOver() || (_endAfterShots && _shotTurnTimer >= _shotTurn);

    protected override void Release()
    {
        _shotTurnTimer++;
        base.Release();
    }

    protected override void Turn()
    {
    }
}
