namespace Drellix.Game.Battle.Units;

/// <summary>What ends a patrol.</summary>
public enum BreakType
{
    /// <summary>One of them sees the player, or is hit.</summary>
    PlayerInAggroRange = 0,

    /// <summary>One of them turns hostile.</summary>
    OneEnemyAggro = 1,

    /// <summary>The same, and each death.</summary>
    OneEnemyDie = 2,

    /// <summary>Nothing does.</summary>
    None = 3,
}

/// <summary>
/// Lets units march in formation along a path, to and fro, until something breaks it; then each fights for itself. The front row may
/// hold fewer than the others, and may go to the new front at each end of the path.
/// </summary>
public sealed class PatrolController : Component, IChecked
{
    enum Phase
    {
        /// <summary>Nobody has called the patrol yet.</summary>
        Hidden,
        Marching,

        /// <summary>The front row goes to the new front, and the others wait.</summary>
        LeadTurning,

        /// <summary>They have turned often enough.</summary>
        Staying,
        Broken,
    }

    [Setting("Who marches: row after row from the front, each from the left.", Required = true)] BaseEnemy[] _units = [];
    [Setting("Places beside each other.")] int _gridWide = 2;
    [Setting("World units between them.")] float _wideUnitGap = 1.6f;
    [Setting("World units between two rows.")] float _longUnitGap = 1.6f;
    [Setting("Units in the front row.")] int _numberOfLead = 2;
    [Setting("World units from the front row to the next.")] float _leadGap = 1.6f;
    [Setting("At each end the front row goes to the new front.")] bool _leadTurnAble;
    [Setting] PivotType _pivotType = PivotType.Center;
    [Setting] PathCurve _path;
    [Setting("How often they turn before they stay; below 1 without end.")] int _numberOfTurn = -1;
    [Setting("They look for ways. Only a single file can do without, and then keeps to the path.")] bool _followAStarPath = true;
    [Setting("World units a second.")] float _speed = 3;
    [Setting("How closely places follow the head; the share of the way in a second.")] float _smoothSpeed = 3;
    [Setting("Seconds at each end.")] float _delayTurnAround = 1;
    [Setting] BreakType _breakType;

    Phase _phase;

    /// <summary>Seconds that the whole path takes, and how far along it they are; on the way back that falls.</summary>
    float _time, _timeCounter;

    /// <summary>On the way there, not back.</summary>
    bool _ping = true;

    /// <summary>Seconds that they have waited at this end, and the ends that they have left.</summary>
    float _delayTurnCounter;
    int _turnCounter;

    /// <summary>For how many seconds the front row has been on its way to the new front, and how many world units that is away.</summary>
    float _leadTurningTimeCounter, _leadTurningLength;

    /// <summary>Rows, with the empty one at the back.</summary>
    int _gridLong;

    MarchRoute _route;

    /// <summary>The longest way of any place, as a share of the path.</summary>
    float _maxDeltaT;

    /// <summary>Row after row from the front. The last row is empty: there the front row goes.</summary>
    public PatrolGridSlot[] Grid { get; private set; } = [];

    bool KeepsShape => _gridWide > 1 || _followAStarPath;

    public IEnumerable<string> Check()
    {
        if (_numberOfLead > _gridWide) yield return $"the front row holds {_numberOfLead} units, but is {_gridWide} wide.";
        if (_speed <= 0) yield return $"speed is {_speed}; they would never get anywhere.";
    }

    /// <summary>Shows the patrol and lets it march.</summary>
    public void Trigger()
    {
        if (_phase != Phase.Hidden) return;
        _phase = Phase.Marching;
        foreach (var slot in Grid) slot.Run();
        Listen<EnemyDieSignal>(OnEnemyDie);
        if (_breakType == BreakType.PlayerInAggroRange) Listen<EnemyDetectPlayerSignal>(OnDetect);
        if (_breakType != BreakType.None) Listen<PatrolEnemyActiveAggroSignal>(OnAggro);
    }

    protected override void OnStarted()
    {
        _time = _path.Length / _speed;
        LayOut();
        StartRoutine(SetUp());
    }

    protected override void OnStep()
    {
        switch (_phase)
        {
            case Phase.Marching:
                March();
                break;
            case Phase.LeadTurning:
                TurnLead();
                break;
        }
    }

    /// <summary>The units start first.</summary>
    IEnumerator<Wait> SetUp()
    {
        yield return Wait.PlayedFrames(2);
        bool isHidden = _phase == Phase.Hidden;
        foreach (var slot in Grid) slot.SetUp(_speed, KeepsShape, isHidden);
        if (isHidden) yield break;
        foreach (var slot in Grid) slot.Run();
    }

    void LayOut()
    {
        int rows = 1 + (int)MathF.Ceiling(MathF.Max(0, _units.Length - _numberOfLead) / (float)_gridWide);
        _gridLong = rows + 1;
        _leadTurningLength = 2 * _leadGap + _longUnitGap * (_gridLong - 3);
        _route = new MarchRoute(_path, _pivotType, BackOf(rows - 1));
        Grid = new PatrolGridSlot[_gridWide * _gridLong];
        int next = 0;
        for (int i = 0; i < Grid.Length; i++)
        {
            var slot = Grid[i] = MakeSlot(i % _gridWide, i / _gridWide);
            _maxDeltaT = MathF.Max(_maxDeltaT, slot.Way.Max - slot.Way.Min);
            if (!slot.Skip && next < _units.Length) slot.SetEnemyLink(_units[next++]);
            var place = PlaceOf(slot, 0);
            slot.Place(place, KeepsShape ? _route.FrontAt(0).At(0) : _path.At(slot.Way.Min + 0.05f) - place);
        }
    }

    PatrolGridSlot MakeSlot(int column, int row)
    {
        bool isLead = row == 0 || row == _gridLong - 1;
        int beside = isLead ? _numberOfLead : _gridWide;
        var offset = new Vector2(_wideUnitGap * ((beside - 1) / 2f - column), BackOf(row));
        float length = _path.Length;
        return new PatrolGridSlot
        {
            Offset = offset,
            OriginOffset = offset,
            Skip = row == _gridLong - 1 || (row == 0 && column >= _numberOfLead),
            Way = (Math.Clamp(_longUnitGap * (_gridLong - 2 - row) / length, 0, 1), Math.Clamp(1 - BackOf(row) / length, 0, 1)),
        };
    }

    /// <summary>World units from the front row to another one.</summary>
    float BackOf(int row)
    {
        if (row == 0) return 0;
        return row == _gridLong - 1 ? _leadTurningLength : _leadGap + _longUnitGap * (row - 1);
    }

    void March()
    {
        _timeCounter += _ping ? GameTime.StepLength : -GameTime.StepLength;
        float share = _time > 0 ? Math.Clamp(_timeCounter / _time, 0, 1) : 0;
        float follow = MathF.Min(1, _smoothSpeed * GameTime.StepLength);
        foreach (var slot in Grid) slot.UpdatePosition(Vector3.Lerp(slot.Pos, PlaceOf(slot, share), follow));
        float end = KeepsShape ? 1 : _maxDeltaT;
        bool isAtEnd = _ping ? share >= end : share <= 0;
        if (isAtEnd) WaitAndTurn();
    }

    void WaitAndTurn()
    {
        _delayTurnCounter += GameTime.StepLength;
        if (_delayTurnCounter < _delayTurnAround) return;
        _delayTurnCounter = 0;
        _turnCounter++;
        _ping = !_ping;
        if (_numberOfTurn >= 1 && _turnCounter >= _numberOfTurn) _phase = Phase.Staying;
        else if (_leadTurnAble) _phase = Phase.LeadTurning;
    }

    /// <summary>The shape keeps its heading on the way back: there the last row comes first.</summary>
    Vector3 PlaceOf(PatrolGridSlot slot, float share)
    {
        if (KeepsShape) return _route.PlaceOf(slot, share * _path.Length);
        return _path.At(_path.ShareAt(MathF.Min(slot.Way.Min + share, slot.Way.Max) * _path.Length));
    }

    void TurnLead()
    {
        _leadTurningTimeCounter += GameTime.StepLength;
        if (_leadTurningTimeCounter >= _leadTurningLength / _speed + 1)
        {
            EndLeadTurn();
            return;
        }
        for (int i = 0; i < _numberOfLead; i++) Grid[i].UpdatePosition(Vectors.Toward(Grid[i].Pos, InLastRow(i).Pos, _speed * GameTime.StepLength));
    }

    /// <summary>From here on the places of the front row and of the empty one have changed sides.</summary>
    void EndLeadTurn()
    {
        for (int i = 0; i < _numberOfLead; i++)
        {
            PatrolGridSlot lead = Grid[i], last = InLastRow(i);
            lead.Offset = _ping ? lead.OriginOffset : last.OriginOffset;
            last.Offset = _ping ? last.OriginOffset : lead.OriginOffset;
        }
        _timeCounter = _ping ? 0 : _time;
        _leadTurningTimeCounter = 0;
        _phase = Phase.Marching;
    }

    PatrolGridSlot InLastRow(int column) => Grid[column + (_gridLong - 1) * _gridWide];

    PatrolGridSlot? SlotOf(BaseEnemy enemy) => Array.Find(Grid, slot => slot.EnemyLink == enemy);

    void OnDetect(EnemyDetectPlayerSignal signal)
    {
        if (SlotOf(signal.self) is not null) Break(forceAggro: false);
    }

    void OnAggro(PatrolEnemyActiveAggroSignal signal)
    {
        if (SlotOf(signal.self) is not null) Break(forceAggro: true);
    }

    /// <summary>Whoever is dead leaves his place: his object may soon be somebody else.</summary>
    void OnEnemyDie(EnemyDieSignal signal)
    {
        if (SlotOf(signal.enemy) is not { } slot) return;
        slot.SetEnemyLink(null);
        if (_breakType == BreakType.OneEnemyDie) Break(forceAggro: true);
    }

    void Break(bool forceAggro)
    {
        if (_phase == Phase.Broken) return;
        _phase = Phase.Broken;
        foreach (var slot in Grid) slot.FreeEnemy(forceAggro);
    }
}
