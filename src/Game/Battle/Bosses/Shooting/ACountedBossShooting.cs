namespace Drellix.Game.Battle.Bosses;

/// <summary>May end by itself, after a number of volleys or single shots.</summary>
public abstract class ACountedBossShooting : ABossShooting
{
    [Setting("Ends after some volleys, or single shots.")] bool _endAfterShots;
    [Setting("Volleys, or single shots, after which it ends.")] int _shotTurn = 3;

    int _count;

    public override bool IsEndless => !HasStop && !_endAfterShots;

    /// <summary>The last volley of its run is over.</summary>
    protected virtual bool IsSpent => _endAfterShots && _count >= _shotTurn;

    public override void Execute()
    {
        _count = 0;
        base.Execute();
    }

    protected override bool IsOver() => base.IsOver() || IsSpent;

    protected override void OnVolleyFired() => Count();

    protected void Count() => _count++;
}

/// <summary>Turns to the squad: at once, or step by step.</summary>
public abstract class AAimedBossShooting : ACountedBossShooting
{
    /// <summary>Degrees in a physics step, and how far it may still look elsewhere when it fires.</summary>
    const float SmoothTurn = 5, Close = 0.001f;

    [Setting("Turns to the squad.")] bool _aiming = true;
    [Setting("Turns step by step, and fires when it is there.")] bool _smoothRotate;

    protected override bool MayBegin() => !_smoothRotate || IsFacing(Close);

    protected override void Turn()
    {
        if (!_aiming) return;
        if (_smoothRotate) TurnBy(SmoothTurn);
        else base.Turn();
    }
}
