namespace Drellix.Game.Battle.Missions.Defence;

/// <summary>
/// Marches in formation along a road. At its end, or when one of them is attacked, each fights for itself; who has lost sight of the factory
/// then goes on towards it.
/// </summary>
public sealed class EnemyGroup : Component
{
    enum Phase { SettingUp, Marching, Free }

    /// <summary>Seconds from one look at those who fight for themselves to the next.</summary>
    const float LookInterval = 1;

    /// <summary>World units above the ground of whoever flies.</summary>
    const float FlightHeight = 5;

    [Setting("Travels with them; when each fights for himself, with who is farthest out of the picture.")] Transform? _indicatorTarget;
    [Setting("How closely places follow the head; the share of the way in a second.")] float _smoothSpeed = 3;
    [Setting("Which part of the formation is where the road says.")] PivotType _pivotType = PivotType.Center;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IModeTarget _target;

    readonly EnemySpawnSignal _enemySpawnSignal = new();

    /// <summary>Who fights for himself.</summary>
    readonly List<BaseEnemy> _free = [];

    /// <summary>The one of them whom the sign follows until the next look.</summary>
    BaseEnemy? _farthest;

    /// <summary>Those of them who have lost sight of the factory and go on towards it.</summary>
    readonly Dictionary<BaseEnemy, PatrolGridSlot> _marchers = [];

    PatrolGridSlot[] _grid = [];
    DefenseGroupRecord _record;
    PathCurve _path;
    MarchRoute _route;
    Phase _phase;

    /// <summary>World units of the road that lie behind them.</summary>
    float _way;

    /// <summary>Seconds since the last look at those who fight for themselves.</summary>
    float _sinceLook;

    Vector3 Goal => _target.GetMainTargetPosition();

    /// <summary>Somebody stands in this place.</summary>
    public static bool IsTaken(GroupSlotRecord slot) => !string.IsNullOrEmpty(slot.EnemyName);

    public void Run(DefenseGroupRecord record, PathCurve path, WaveType waveType)
    {
        _record = record;
        _path = path;
        int lastRow = record.SlotCollection.Where(IsTaken).Select(RowOf).DefaultIfEmpty(0).Max();
        _route = new MarchRoute(path, _pivotType, BackOf(lastRow));
        _grid = [.. record.SlotCollection.Where(IsTaken).Select(Spawn)];
        _signalBus.Subscribe<PatrolEnemyActiveAggroSignal>(OnHit);
        _signalBus.Subscribe<EnemyDieSignal>(OnEnemyDie);
        StartRoutine(SetUp(waveType));
    }

    protected override void OnStep()
    {
        if (_phase == Phase.SettingUp) return;
        if (_phase == Phase.Marching) March();
        foreach (var (enemy, slot) in _marchers) slot.UpdatePosition(Goal.WithZ(enemy.Transform.Position.Z));
        if (_farthest is not null) _indicatorTarget?.Position = _farthest.Transform.Position;
        _sinceLook += GameTime.StepLength;
        if (_sinceLook < LookInterval) return;
        _sinceLook = 0;
        foreach (var enemy in _free) Lead(enemy);
        FindFarthest();
    }

    int RowOf(GroupSlotRecord slot) => slot.SlotID / _record.GridWide;

    /// <summary>World units from the front row to another one.</summary>
    float BackOf(int row) => row == 0 ? 0 : _record.LeadGap + _record.LongUnitGap * (row - 1);

    PatrolGridSlot Spawn(GroupSlotRecord record)
    {
        int row = RowOf(record), column = record.SlotID % _record.GridWide;
        int beside = row == 0 ? _record.NumberOfLead : _record.GridWide;
        var offset = new Vector2(_record.WideUnitGap * ((beside - 1) / 2f - column), BackOf(row));
        var slot = new PatrolGridSlot { Offset = offset, OriginOffset = offset };
        var enemy = PoolServices.SpawnEnemy(record.EnemyName, _path.At(0)).Object.Get<BaseEnemy>()!;
        if (GameServices.AirBorneObjIDs.Contains(enemy.Id)) enemy.Transform.Position = enemy.Transform.Position.WithZ(-FlightHeight);
        enemy.Object.Get<StandsApart>()?.JoinColumn();
        slot.SetEnemyLink(enemy);
        slot.Place(_route.PlaceOf(slot, 0), _route.FrontAt(0).At(0));
        _enemySpawnSignal.enemy = enemy;
        _signalBus.Fire(_enemySpawnSignal);
        return slot;
    }

    /// <summary>The units start first.</summary>
    IEnumerator<Wait> SetUp(WaveType waveType)
    {
        yield return Wait.PlayedFrames(2);
        foreach (var slot in _grid) slot.SetUp(_record.Speed, useAStar: true, isHidden: false);
        yield return Wait.NextPlayedFrame;
        foreach (var slot in _grid)
        {
            slot.Run();
            if (waveType == WaveType.Airship) slot.EnemyLink?.FireSignal(new EnemyTargetPlayerSignal());
            else slot.EnemyLink?.Object.GetBelow<ABrainAction>()?.SetupForGroup();
        }
        _phase = Phase.Marching;
    }

    void March()
    {
        _way += _record.Speed * GameTime.StepLength;
        float follow = MathF.Min(1, _smoothSpeed * GameTime.StepLength);
        foreach (var slot in _grid) slot.UpdatePosition(Vector3.Lerp(slot.Pos, _route.PlaceOf(slot, _way), follow));
        _indicatorTarget?.Position = _path.At(_path.ShareAt(_way));
        if (_way >= _path.Length) Break();
    }

    void OnHit(PatrolEnemyActiveAggroSignal signal)
    {
        if (_marchers.Remove(signal.self, out var slot)) slot.FreeEnemy(forceAggro: true);
        else if (_phase == Phase.Marching && Array.Exists(_grid, place => place.EnemyLink == signal.self)) Break();
    }

    void Break()
    {
        _phase = Phase.Free;
        foreach (var slot in _grid)
        {
            if (slot.EnemyLink is not { } enemy) continue;
            _free.Add(enemy);
            slot.FreeEnemy(forceAggro: true);
        }
        FindFarthest();
    }

    /// <summary>Whoever shoots at the factory from beside the picture is to be found.</summary>
    void FindFarthest()
    {
        if (_phase != Phase.Free || World.Scenery.Cameras.Main is not { } camera) return;
        _farthest = null;
        float most = 0;
        foreach (var enemy in _free)
        {
            float far = OutOf(camera, enemy);
            if (_farthest is not null && far <= most) continue;
            (_farthest, most) = (enemy, far);
        }
        if (_farthest is null) _indicatorTarget?.Object.Hide();
    }

    /// <summary>1 at the edge of the picture, more beyond.</summary>
    static float OutOf(Camera camera, BaseEnemy enemy)
    {
        var share = Vector2.Abs(camera.WorldToCanvas(enemy.Transform.Position).Flat()) / (UIRect.Screen / 2);
        return MathF.Max(share.X, share.Y);
    }

    /// <summary>His object may soon be somebody else.</summary>
    void OnEnemyDie(EnemyDieSignal signal)
    {
        _free.Remove(signal.enemy);
        if (_farthest == signal.enemy) FindFarthest();
        if (_marchers.Remove(signal.enemy, out var marching)) marching.SetEnemyLink(null);
        Array.Find(_grid, slot => slot.EnemyLink == signal.enemy)?.SetEnemyLink(null);
    }

    /// <summary>A unit forgets what is out of its sight. It then walks until it can shoot at the factory.</summary>
    void Lead(BaseEnemy enemy)
    {
        float distance = Vector2.Distance(enemy.Transform.Position.Flat(), Goal.Flat()) - _target.GetTargetHalfSize(EnemyTargetIndex.MainTargetIndex);
        bool isInReach = distance < enemy.GetEnemyRecord().AttackRange;
        if (_marchers.TryGetValue(enemy, out var marching))
        {
            if (!isInReach) return;
            _marchers.Remove(enemy);
            marching.FreeEnemy(forceAggro: true);
        }
        else if (!isInReach && !enemy.EnemyState.IsAggro)
        {
            var slot = new PatrolGridSlot();
            slot.SetEnemyLink(enemy);
            slot.SetUp(_record.Speed, useAStar: true, isHidden: false);
            slot.Run();
            _marchers.Add(enemy, slot);
        }
    }
}
