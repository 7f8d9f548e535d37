/*
 * Flies a hand out and back in physics steps, with a chain spanned behind it. ShootHand starts
 * Fly, which warns, flies, holds on and then hands over to ComeBack; Go stops the running routine
 * before it starts the next, so that only one moves the hand. State tells how far the shot is, and
 * ForceEnd and OnStep go by it. OnFinishSequence runs at the end of ComeBack only, so a hand that
 * is disabled on its way rests without it.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>What a thing on a chain does.</summary>
public enum ChainState { Idle = 0, Forward = 1, Transition = 2, Backward = 3 }

/// <summary>A hand that flies to a mark, faster and faster. It stops at whoever is in its way, holds on for a while and comes back.</summary>
public sealed class Boss60ShootHand : Component
{
    [Setting("What flies.", Required = true)] Transform _hand;
    [Setting("Where it rests.", Required = true)] Transform _originalPosition;
    [Setting("The mark.", Required = true)] Transform _targetTransform;
    [Setting("Leads to the hand while it is out, one world unit long.")] Transform? _chain;
    [Setting("Where the chain begins; at the rest without one.")] Transform? _chainStart;
    [Setting("Laid along its way before it leaves.")] GroundLane? _warning;
    [Setting("Seconds of the warning.")] float _warningTime = 0.9f;
    [Setting("World units in a physics step at first.")] float _forwardSpeed = 0.2f;
    [Setting("World units in a physics step by which it gets faster with each of them.")] float _forwardAccelerate = 0.4f;
    [Setting("World units in a physics step.")] float _backwardSpeed = 0.4f;
    [Setting("Seconds for which it holds on.")] float _transitionDuration = 1;
    [Setting("Stops at the squad.")] bool _checkingPathInclude = true;
    [Setting("Layers at which it stops, as a mask.")] int _playerLayer = 1 << Layers.Player;
    [Setting("World units of the box that looks ahead of it.")] Vector2 _sizeRaycast = new(1.5f, 0.75f);
    [Setting] public Calls OnFinishSequence { get; private set; } = new();
    [Setting] Calls _onStartShoot = new(), _onReachTarget = new(), _onStartRecover = new();

    Routine? _flight;
    /// <summary>
    /// Fixed when the shot begins, so the squad can leave the mark during the warning.
    /// IsSquadCaught replaces it with the place of the hit.
    /// </summary>
    Vector3 _targetPos;

    public ChainState State { get; private set; }

    public void ShootHand()
    {
        _targetPos = _targetTransform.Position;
        Go(Fly());
    }

    /// <summary>It lets go and comes back, wherever it is. Gone with its boss, it rests by itself.</summary>
    public void ForceEnd()
    {
        // Fly runs this call itself when the hold is over; here the hold is cut short, so it has
        // to be made up for. A hand that is idle or already coming back is left alone.
        if (State is ChainState.Transition) _onStartRecover.Run();
        if (Object.IsActive && State is (ChainState.Forward or ChainState.Transition)) Go(ComeBack());
    }

    protected override void OnStep()
    {
        if (State != ChainState.Idle) SpanChain();
    }

    /// <summary>Its boss is dead or gone.</summary>
    protected override void OnDisabled()
    {
        _warning?.Hide();
        Rest();
    }

    IEnumerator<Wait> Fly()
    {
        // Set before the warning, so that ForceEnd can also call off a shot that has not left yet.
        State = ChainState.Forward;
        if (_warning is not null)
        {
            _warning.Lay(_originalPosition.Position.Flat(), _targetPos.Flat());
            yield return Wait.StepSeconds(_warningTime);
            _warning.Hide();
        }
        _onStartShoot.Run();
        _chain?.Object.Show();
        // Ends once the rest of the way is no longer than the next step, so the hand can't
        // overshoot. With 0.2 and 0.4 and a mark 1.5 away, it moves 0.2 and 0.6; the 0.7 left is
        // below the next step of 1.0, and the line after the loop puts it on the mark. A caught
        // squad ends the loop too, with _targetPos already moved to the hit.
        for (float speed = _forwardSpeed; Vector3.Distance(_hand.Position, _targetPos) > speed && !IsSquadCaught(); speed += _forwardAccelerate)
        {
            var way = (_targetPos - _hand.Position).Normal();
            _hand.Place(_hand.Position + way * speed, Heading.OfUnit(way));
            // The hand is too fast for a chain that follows a step later.
            SpanChain();
            yield return Wait.Step;
        }
        _hand.Position = _targetPos;
        State = ChainState.Transition;
        _onReachTarget.Run();
        yield return Wait.StepSeconds(_transitionDuration);
        _onStartRecover.Run();
        // Has to come last, since Go stops the routine in _flight, which is this one.
        Go(ComeBack());
    }

    void SpanChain()
    {
        if (_chain is not null) Beams.Span(_chain, _chain, (_chainStart ?? _originalPosition).Position, _hand.Position);
    }

    /// <summary>The hand then goes no further.</summary>
    bool IsSquadCaught()
    {
        var way = (_targetPos - _hand.Position).Flat().Normal();
        if (!_checkingPathInclude) return false;
        // Looks ahead by the box's Y size only, on the ground plane, and the hit becomes a mark at
        // height 0.
        if (!World.Physics.BoxCast(_hand.Position.Flat(), _sizeRaycast, 0, way, _sizeRaycast.Y, _playerLayer, out var hit)) return false;
        _targetPos = hit.Point.At(0);
        return true;
    }

    IEnumerator<Wait> ComeBack()
    {
        State = ChainState.Backward;
        // Still lies there if ForceEnd broke off the warning.
        _warning?.Hide();
        // Reads the resting place anew in each step, so the hand also finds back to a boss that
        // moves.
        while (Vector3.Distance(_hand.Position, _originalPosition.Position) > _backwardSpeed)
        {
            _hand.Position = Vectors.Toward(_hand.Position, _originalPosition.Position, _backwardSpeed);
            yield return Wait.Step;
        }
        // Rests first, so that whoever listens to OnFinishSequence finds the hand idle and can
        // shoot again.
        Rest();
        OnFinishSequence.Run();
    }

    void Rest()
    {
        State = ChainState.Idle;
        _hand.Place(_originalPosition.Position, _originalPosition.Rotation);
        _chain?.Object.Hide();
    }

    void Go(IEnumerator<Wait> flight)
    {
        _flight?.Stop();
        _flight = StartRoutine(flight);
    }
}
