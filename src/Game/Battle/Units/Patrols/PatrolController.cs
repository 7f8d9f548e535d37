namespace Drellix.Game.Battle.Units;

/// <summary>Which part of a formation stands where its path is.</summary>
public enum PivotType { Front = 0, Center = 1, Back = 2 }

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

    /// <summary>Seconds that the whole path takes, and how far along it they are; on the way back that falls.</summary>
    float _time, _timeCounter;

    /// <summary>On the way there, not back.</summary>
    bool _ping = true;

    /// <summary>Seconds that they have waited at this end, and the ends that they have left.</summary>
    float _delayTurnCounter;
    int _turnCounter;

    /// <summary>The front row goes to the new front: for how long already, and how far it is.</summary>
    bool _leadTurning;
    float _leadTurningTimeCounter, _leadTurningLength;

    /// <summary>Rows, with the empty one at the back.</summary>
    int _gridLong;

    /// <summary>World units from the front row to the place that follows the path.</summary>
    float _pivotGap;

    /// <summary>The longest way of any place, as a share of the path.</summary>
    float _maxDeltaT;

    bool _started, _broken;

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
        if (_started) return;
        _started = true;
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
        if (!_started || _broken || (_numberOfTurn >= 1 && _turnCounter >= _numberOfTurn)) return;
        if (_leadTurning) TurnLead();
        else March();
    }

    /// <summary>The units start first.</summary>
    IEnumerator<Wait> SetUp()
    {
        yield return Wait.Frames(2);
        foreach (var slot in Grid) slot.SetUp(_speed, KeepsShape, isHidden: !_started);
        if (!_started) yield break;
        foreach (var slot in Grid) slot.Run();
    }

    void LayOut()
    {
        int rows = 1 + (int)MathF.Ceiling(MathF.Max(0, _units.Length - _numberOfLead) / (float)_gridWide);
        _gridLong = rows + 1;
        _leadTurningLength = 2 * _leadGap + _longUnitGap * (_gridLong - 3);
        float depth = BackOf(rows - 1);
        _pivotGap = _pivotType switch { PivotType.Front => 0, PivotType.Center => depth / 2, _ => depth };
        Grid = new PatrolGridSlot[_gridWide * _gridLong];
        int next = 0;
        for (int i = 0; i < Grid.Length; i++)
        {
            var slot = Grid[i] = MakeSlot(i % _gridWide, i / _gridWide);
            _maxDeltaT = MathF.Max(_maxDeltaT, slot.Way.Max - slot.Way.Min);
            if (!slot.Skip && next < _units.Length) slot.SetEnemyLink(_units[next++]);
            var place = PlaceOf(slot, 0);
            slot.Place(place, KeepsShape ? FrontAt(0).At(0) : _path.At(slot.Way.Min + 0.05f) - place);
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
        if (_ping ? share < end : share > 0) return;
        _delayTurnCounter += GameTime.StepLength;
        if (_delayTurnCounter < _delayTurnAround) return;
        _delayTurnCounter = 0;
        _turnCounter++;
        _ping = !_ping;
        _leadTurning = _leadTurnAble;
    }

    /// <summary>The shape keeps its heading on the way back: there the last row comes first.</summary>
    Vector3 PlaceOf(PatrolGridSlot slot, float share)
    {
        if (!KeepsShape) return _path.At(_path.ShareAt(MathF.Min(slot.Way.Min + share, slot.Way.Max) * _path.Length));
        var front = FrontAt(share);
        var left = new Vector2(-front.Y, front.X);
        var head = _path.At(_path.ShareAt(share * _path.Length));
        return head + (left * slot.Offset.X + front * (_pivotGap - slot.Offset.Y)).At(0);
    }

    Vector2 FrontAt(float share)
    {
        const float Step = 0.01f;
        float at = _path.ShareAt(share * _path.Length);
        return (_path.At(MathF.Min(1, at + Step)) - _path.At(MathF.Max(0, at - Step))).Flat().Normal();
    }

    void TurnLead()
    {
        _leadTurningTimeCounter += GameTime.StepLength;
        bool isDone = _leadTurningTimeCounter >= _leadTurningLength / _speed + 1;
        for (int i = 0; i < _numberOfLead; i++)
        {
            PatrolGridSlot lead = Grid[i], last = Grid[i + (_gridLong - 1) * _gridWide];
            if (!isDone)
            {
                lead.UpdatePosition(Vectors.Toward(lead.Pos, last.Pos, _speed * GameTime.StepLength));
                continue;
            }
            lead.Offset = _ping ? lead.OriginOffset : last.OriginOffset;
            last.Offset = _ping ? last.OriginOffset : lead.OriginOffset;
        }
        if (!isDone) return;
        _timeCounter = _ping ? 0 : _time;
        _leadTurningTimeCounter = 0;
        _leadTurning = false;
    }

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
        if (_broken) return;
        _broken = true;
        foreach (var slot in Grid) slot.FreeEnemy(forceAggro);
    }
}
