namespace Drellix.Game.Battle.Bosses;

/// <summary>Fires while its trigger holds, and turns to the squad.</summary>
public sealed class BossShooting : ABossShooting
{
    /// <summary>Degrees in a physics step, and how far it may still look elsewhere when it fires.</summary>
    const float SmoothTurn = 5, Close = 0.001f;

    [Setting("Turns to the squad.")] bool _aiming = true;
    [Setting("Turns step by step, and fires when it is there.")] bool _smoothRotate;
    [Setting("Ends after some volleys, or single shots.")] bool _endAfterShots;
    [Setting("Volleys, or single shots, after which it ends.")] int _shotTurn = 3;
    [Setting("Aims at where the squad is seen at the height of its muzzle.")] bool _forcePlayerSameHeight;

    int _shotTurnTimer;

    public override bool IsEndless => !HasStop && !_endAfterShots;

    protected override Vector3 AimPoint =>
        _forcePlayerSameHeight ? World.Scenery.Cameras.Main?.ThroughToPlane(base.AimPoint, barrel.Position.Z) ?? base.AimPoint : base.AimPoint;

    public override void Execute()
    {
        _shotTurnTimer = 0;
        base.Execute();
    }

    /// <summary>The rest after the last volley belongs to it.</summary>
    protected override bool IsOver() => base.IsOver() || (_endAfterShots && _shotTurnTimer >= _shotTurn && (!HasVolleys || IsRested));

    protected override bool MayBegin() => !_smoothRotate || IsFacing(Close);

    protected override void OnVolleyFired() => _shotTurnTimer++;

    protected override void Turn()
    {
        if (!_aiming) return;
        if (_smoothRotate) TurnBy(SmoothTurn);
        else base.Turn();
    }
}
