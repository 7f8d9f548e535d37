/*
 * Shoots a chain head from a barrel at a mark and keeps the chain between them filled with pooled
 * links. ShootChain clears the last shot and starts Work, which flies out, waits for Whip to play
 * the wave, and pulls the head back. On the way AddLinks and RemoveLinks fit the number of links
 * to the distance between mark and barrel, while Bend lays them on a curve. _links is ordered from
 * the head to the barrel, and each link hangs on the one before it, so links are added and dropped
 * at its end. OnFinishSequence runs only after a full return, not after ForceEnd.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>
/// Flings a spinning head that draws a chain out of its barrel. At the mark a wave runs through the chain, then the head comes back. Speeds
/// are world units in a physics step.
/// </summary>
public sealed class ChainGun : Component
{
    /// <summary>Links below which no wave runs through the chain, and samples of the curve on which it lies.</summary>
    const int FewestToWhip = 16, Samples = 50;

    /// <summary>World units between two links.</summary>
    const float Play = 0.01f;

    [Setting("Where the chain comes out.", Required = true)] Transform _barrel;
    [Setting("What flies.", Required = true)] Transform _chainHead;
    [Setting("Spins about its forward axis, and the links with it.", Required = true)] Transform _chainHeadVisual;
    [Setting("Where the first link hangs.", Required = true)] Transform _chainFirstConnector;
    [Setting("The mark.", Required = true)] Transform _targetTransform;
    [Setting("Template of a link.", Required = true)] SceneObject _prfChainLink;
    [Setting("Degrees in a physics step.")] float _angleSpeed = 6;
    [Setting] float _forwardSpeed = 0.4f;
    [Setting("At first, and by how much it grows with each step.")] float _backwardSpeed = 0.1f, _backwardAccelerate = 0.05f;
    [Setting("The wave lies in any plane.")] bool _randomRotatePlane;
    [Setting("Else in this one: Ozx lifts the chain, Oxy swings it over the ground.")] BezierRotatePlane _bezierRotatePlane = BezierRotatePlane.Ozx;
    [Setting("Seconds for which the wave stands.")] float _restTime = 2;
    [Setting("World units.")] float _maxCurveHeight = 3;
    [Setting("Links that it bends.")] float _distanceCurve = 8;
    [Setting("By which the wave grows, at first and more with each step.")] float _outCurveSpeed = 0.4f, _outCurveAccelerate = 0.1f;
    [Setting("By which it shrinks.")] float _inCurveSpeed = 1, _inCurveAccelerate = 1;
    [Setting] public Calls OnFinishSequence { get; private set; } = new();
    [Setting] Calls _onStartShoot = new(), _onReachTarget = new();

    /// <summary>From the head to the barrel.</summary>
    readonly List<ChainLink> _links = [];
    Vector3 _targetPos;
    float _height, _linkLength;
    int _firstBent;
    bool _oppositeSide;
    BezierRotatePlane _plane;

    public bool IsOut { get; private set; }

    public void ShootChain()
    {
        StopRoutines();
        // Clears what a shot that was broken off has left, and has to come before IsOut is set,
        // because it resets it.
        TakeIn();
        IsOut = true;
        _chainHead.Object.Show();
        _onStartShoot.Run();
        // Takes the barrel's height, so that the chain flies level.
        _targetPos = _targetTransform.Position.WithZ(_barrel.Position.Z);
        StartRoutine(Work());
    }

    public void ShootChain(Vector3 target)
    {
        // Moves the mark itself, so later shots without a target go there too.
        _targetTransform.Position = target;
        ShootChain();
    }

    /// <summary>All of it is gone at once.</summary>
    public void ForceEnd()
    {
        StopRoutines();
        TakeIn();
    }

    protected override void OnCreated() => _chainHead.Object.Hide();

    protected override void OnDisabled() => TakeIn();

    IEnumerator<Wait> Work()
    {
        var way = (_targetPos - _barrel.Position).Normal();
        // Starts the head as far ahead of the barrel as its first connector lies from it, so that
        // the chain begins at the barrel.
        _chainHead.Place(_barrel.Position + way * Vector3.Distance(_chainHead.Position, _chainFirstConnector.Position), Heading.OfUnit(way));
        while (Vector3.Distance(_chainHead.Position, _targetPos) > _forwardSpeed)
        {
            _chainHead.Position = Vectors.Toward(_chainHead.Position, _targetPos, _forwardSpeed);
            _chainHeadVisual.LocalRotation *= Rotations.About(Vector3.UnitZ, _angleSpeed);
            AddLinks();
            yield return Wait.Step;
        }
        _onReachTarget.Run();
        yield return Wait.For(StartRoutine(Whip()));
        // Goes from the head to the barrel, since each link takes its place and direction from the
        // neighbour that was set just before.
        foreach (var link in _links) link.SetBackwardRotation();
        for (float speed = _backwardSpeed; Vector3.Distance(_chainFirstConnector.Position, _barrel.Position) > speed; speed += _backwardAccelerate)
        {
            // The barrel may have driven on meanwhile.
            _chainHead.Position -= (_chainHead.Position - _barrel.Position).Normal() * speed;
            RemoveLinks();
            yield return Wait.Step;
        }
        TakeIn();
        OnFinishSequence.Run();
    }

    IEnumerator<Wait> Whip()
    {
        // At least 1, because Bend starts from the link before the first bent one. FewestToWhip
        // makes sure that such links exist.
        _firstBent = World.Random.Range(1, 4);
        _plane = _randomRotatePlane ? (BezierRotatePlane)World.Random.Range(1, 4) : _bezierRotatePlane;
        _oppositeSide = World.Random.Range(0, 2) == 0;
        // A short chain skips both loops but still waits for _restTime.
        bool bends = _links.Count >= FewestToWhip;
        if (bends) _linkLength = Vector3.Distance(_links[0].Position, _links[0].ConnectorPoint.Position) + Play;
        _height = 0;
        // With 0.4 and 0.1 the height goes 0.4, 0.9, 1.5, 2.2 and then about 3. It isn't clamped,
        // so the last step may pass _maxCurveHeight a little.
        for (float speed = _outCurveSpeed; bends && _height < _maxCurveHeight; speed += _outCurveAccelerate)
        {
            _height += speed;
            Bend();
            // The curve takes up more chain than the straight way, so its end draws away from the
            // barrel and needs new links.
            AddLinks();
            yield return Wait.Step;
        }
        yield return Wait.StepSeconds(_restTime);
        for (float speed = _inCurveSpeed; bends && _height > 0; speed += _inCurveAccelerate)
        {
            // Clamped, so that the last bend has a height of exactly 0: with 1 and 1, a height of
            // 2.5 becomes 1.5 and then 0.
            _height = MathF.Max(0, _height - speed);
            Bend();
            RemoveLinks();
            yield return Wait.Step;
        }
    }

    /// <summary>As many as the way to the barrel needs.</summary>
    void AddLinks()
    {
        // Measures from the mark: the chain is long enough once its end is as far from the mark as
        // the barrel is. With the barrel 10 away and the end at 6, links follow until the end is
        // at 10 or beyond. Each link's connector must therefore lie farther from the mark than the
        // one before.
        float whole = Vector3.Distance(_targetPos, _barrel.Position);
        var ahead = _targetPos - _barrel.Position;
        while (true)
        {
            var last = _links.LastOrDefault();
            var place = (last?.ConnectorPoint ?? _chainFirstConnector).Position;
            if (Vector3.Distance(_targetPos, place) >= whole) return;
            var made = PoolServices.SpawnObject(_prfChainLink, place);
            made.SetParent(_chainHeadVisual);
            var link = made.Object.Get<ChainLink>()!;
            // The last link's right side serves as the second axis, so that neighbours stand
            // crosswise.
            link.ConnectLink(place, last is null ? Heading.OfUnit(ahead) : Rotations.Look(ahead, last.Transform.Right), last);
            _links.Add(link);
        }
    }

    /// <summary>Those that have gone back behind the barrel.</summary>
    void RemoveLinks()
    {
        float whole = Vector3.Distance(_targetPos, _barrel.Position);
        while (_links.Count > 0 && Vector3.Distance(_targetPos, _links[^1].ConnectorPoint.Position) > whole) Drop(_links.Count - 1);
    }

    void Drop(int index)
    {
        // Lets go of the neighbour before the link returns to the pool, so that it doesn't keep a
        // hold on this chain.
        _links[index].DisconnectLink();
        PoolServices.DeSpawnObject(_links[index].Object, destroyIfNotPooled: true);
        _links.RemoveAt(index);
    }

    void TakeIn()
    {
        while (_links.Count > 0) Drop(_links.Count - 1);
        // Callers run their finishing calls after this, so listeners already see the chain as in.
        IsOut = false;
        _chainHead.Object.Hide();
    }

    /// <summary>Lays the links from the first bent one on along an S: out to one side, over to the other one and back.</summary>
    void Bend()
    {
        var back = (_barrel.Position - _targetPos).Normal();
        var start = _links[_firstBent - 1].Position + back * (_linkLength + Play);
        var end = start + back * (_linkLength * _distanceCurve);
        float side = _oppositeSide ? 90 : -90;
        // The three inner points pull the curve to alternate sides by two thirds, the whole and
        // half of the height: for 3 that is 2, 3 and 1.5. The curve is drawn towards them without
        // passing through them; only start and end lie on it.
        var first = Vector3.Lerp(start, end, 0.25f) + ChainCurve.Rotate3DBy(back, side, _height * 2 / 3, _plane);
        var middle = Vector3.Lerp(start, end, 0.5f) + ChainCurve.Rotate3DBy(back, -side, _height, _plane);
        var last = Vector3.Lerp(start, end, 0.75f) + ChainCurve.Rotate3DBy(back, side, _height / 2, _plane);
        Vector3 mark = start, before = start;
        float length = 0;
        int next = _firstBent;
        for (int i = 1; i < Samples && next < _links.Count; i++)
        {
            var place = ChainCurve.Along(start, first, middle, last, end, (float)i / Samples);
            length += Vector3.Distance(before, place);
            before = place;
            // Counts link lengths along the curve: with links of 0.5, the first is due at once,
            // the next after 0.5 and the one after that at 1. A sample that comes too early only
            // adds to the length.
            if (length < _linkLength * (next - _firstBent)) continue;
            // Looks from the present sample back past the mark, so the link's front points towards
            // the head.
            _links[next].SetTransitionPosition(mark, mark + (mark - place) * 2);
            mark = place;
            next++;
        }
        // Links beyond the curve hang straight on one another. The first round moves _links[next]
        // itself, so the others take their direction from its new place.
        for (int i = next; i < _links.Count; i++) _links[i].Reposition(_links[next].Position - _barrel.Position);
    }
}
