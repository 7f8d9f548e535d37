namespace Drellix.Game.Battle.Bosses;

/// <summary>Turns to the squad and fires when its animation says so. It ends with the last shot of its last volley.</summary>
public sealed class BossAnimationShoot : ABossShooting
{
    /// <summary>Degrees in a physics step, and how far it may still look elsewhere when it fires.</summary>
    const float SmoothTurn = 5, Close = 0.001f;

    [Setting("Turns to the squad.")] bool _aiming = true;
    [Setting("Turns step by step, and fires when it is there.")] bool _smoothRotate;
    [Setting("Ends after some volleys, or single shots.")] bool _endAfterShots;
    [Setting("Volleys, or single shots, after which it ends.")] int _shotTurn = 3;
    [Setting("As each shot begins.")] Calls onTriggerShotEvent = new();

    int _shotTurnTimer;

    public override bool IsEndless => !HasStop && !_endAfterShots;

    public override void Execute()
    {
        _shotTurnTimer = 0;
        base.Execute();
    }

    /// <summary>For an animation that ends a volley by itself.</summary>
    public void CheckShotTurn() => _shotTurnTimer++;

    protected override bool IsOver() => base.IsOver() || (_endAfterShots && _shotTurnTimer >= _shotTurn);

    protected override bool MayBegin()
    {
        if (_smoothRotate && !IsFacing(Close)) return false;
        onTriggerShotEvent.Run();
        return true;
    }

    protected override void OnVolleyFired() => CheckShotTurn();

    protected override void Turn()
    {
        if (!_aiming) return;
        if (_smoothRotate) TurnBy(SmoothTurn);
        else base.Turn();
    }
}
