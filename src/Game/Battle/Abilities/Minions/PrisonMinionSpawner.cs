namespace Drellix.Game.Battle.Abilities;

/// <summary>Lets freed prisoners ride along, in a column on the very way that the squad has taken.</summary>
public sealed class PrisonMinionSpawner : Singleton<PrisonMinionSpawner>
{
    /// <summary>World units that the squad drives before its way gets longer.</summary>
    const float LeastWay = 0.1f;

    /// <summary>World units between escorts of a squad that has not driven yet.</summary>
    const float StandingGap = 1.6f;

    static readonly Vector3 _outOfSight = new(0, -100, 0);

    public sealed class MinionSquad
    {
        [Setting] public WMGunType GunType { get; private set; }

        [Setting] public SceneObject MinionVehicle { get; private set; }
    }

    [Setting("Most escorts whose way is remembered.")] int _maxSlot = 15;
    [Setting("The escorts of each damage class.")] MinionSquad[] _minions = [];
    [Setting("Size of a mounted attachment on an escort.")] float _extensionScale = 0.7f;
    [Setting("An escort joins, by his rarity.", PlaysOnce = true)] SceneObject[] _upgradeRankEffect = [];
    [Setting("Seconds of the squad's drive between two escorts.")] float _pastTime = 0.3f;
    [Inject] readonly DrellixPlayer _player;
    [Inject] readonly SignalBus _signal;

    /// <summary>Where the squad has been, the oldest place first.</summary>
    readonly List<Vector3> _pastPosition = [];
    readonly List<MinionVehicle> _column = [];
    Vector3 _previousPlayerPosition;

    /// <summary>Places of the way between two escorts.</summary>
    int IndexOffset => Math.Max(1, (int)(_pastTime / GameTime.StepLength));

    PlayerShooterInfo? Shooter => _player.Get<PlayerShooter>()!.ShooterInfo;

    public void SpawnMinion(WMGunType type, int rank)
    {
        if (Array.Find(_minions, squad => squad.GunType == type) is not { } squad) return;
        var behind = _player.Transform.Position - Vector3.UnitY * (StandingGap * (_column.Count + 1));
        var place = _pastPosition.Count < IndexOffset ? behind : _pastPosition[0];
        var minion = PoolServices.SpawnObject(squad.MinionVehicle, place, GameServices.RotIdentity).Object;
        MountExtension(minion);
        minion.Get<MinionGun>()!.Init(Shooter!, rank);
        var vehicle = minion.Get<MinionVehicle>()!;
        vehicle.FollowPoint = place;
        _column.Add(vehicle);
        if (rank < 0 || rank >= _upgradeRankEffect.Length) return;
        PoolServices.SpawnEffect(_upgradeRankEffect[rank], place, GameServices.RotIdentity, minion.Transform);
    }

    protected override void OnStarted()
    {
        _previousPlayerPosition = _player.Transform.Position;
        _signal.Subscribe<PrisonsAheadSignal>(() => StartRoutine(Prepare()));
    }

    /// <summary>
    /// Each kind joins for a frame, far from the picture. It then waits in the pool, and its gun, its shots and the meshes of its
    /// body have been made. The squad is still landing meanwhile.
    /// </summary>
    IEnumerator<Wait> Prepare()
    {
        yield return Wait.Until(() => Shooter is not null);
        foreach (var squad in _minions)
        {
            var minion = PoolServices.SpawnObject(squad.MinionVehicle, _outOfSight).Object;
            minion.Get<MinionGun>()!.Init(Shooter!, 0);
            yield return Wait.NextPlayedFrame;
            PoolServices.DeSpawnObject(minion);
        }
    }

    protected override void OnStep()
    {
        var place = _player.Transform.Position;
        if (Vector3.DistanceSquared(place, _previousPlayerPosition) < LeastWay * LeastWay) return;
        _previousPlayerPosition = place;
        _pastPosition.Add(place);
        if (_pastPosition.Count > IndexOffset * Math.Min(_maxSlot, _column.Count + 1)) _pastPosition.RemoveAt(0);
        for (int i = 0; i < _column.Count; i++)
        {
            int at = _pastPosition.Count - 1 - (i + 1) * IndexOffset;
            if (_pastPosition.Count > IndexOffset) _column[i].FollowPoint = _pastPosition[Math.Max(0, at)];
        }
    }

    void MountExtension(SceneObject minion)
    {
        if (_player.GetChildExtension() is not { } extension) return;
        var copy = PoolServices.SpawnObject(extension.Object, minion.Transform.Position, minion.Transform);
        copy.PlaceLocal(default, Quaternion.Identity);
        copy.LocalScale *= _extensionScale;
    }
}
