namespace Drellix.Game.Battle.Abilities;

/// <summary>
/// Leads twins that fly and fight by scripts of their own. It alone looks for targets, and each of the group shoots at another one
/// as long as there are enough.
/// </summary>
public sealed class TwinsDrone : BaseDrone
{
    [Setting("Templates of those that fly with it, each with a drone of this class that leads nobody.")] SceneObject[] _twinsPrefabs = [];

    readonly List<TwinsDrone> _twins = [];

    DroneTargetList _targets;
    TwinsDrone? _leader;

    /// <summary>In the list of targets: the leader is first, its clone last.</summary>
    int _targetIndex;
    bool _isTwin;

    public override void SetActive(bool isOn)
    {
        base.SetActive(isOn);
        if (isOn && _twins.Count == 0) MakeTwins();
        foreach (var twin in _twins)
        {
            if (isOn) twin.Transform.Position = Transform.Position;
            twin.SetActive(isOn);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _targets = new DroneTargetList(_twinsPrefabs.Length + 2);
    }

    protected override void FindTarget()
    {
        if (_leader is not null)
        {
            _hasTarget = _leader._hasTarget;
            (_target, TargetSize) = _leader._targets.At(_targetIndex);
            return;
        }
        _hasTarget = false;
        _targets.Clear();
        var choice = LookAround() with { SeesAll = _upgraded, Ranking = _targets };
        choice.LookAtAll(LevelManager.Instance);
        Take(choice);
    }

    /// <summary>Only the leader has a clone.</summary>
    protected override void OnActiveDrone(PlayerCloneDroneSignal signal)
    {
        if (_isTwin) _stunZone?.SetActive(signal.clone);
        else base.OnActiveDrone(signal);
    }

    protected override void BecomeCloneOf(BaseDrone drone)
    {
        base.BecomeCloneOf(drone);
        var leader = (TwinsDrone)drone;
        Follow(leader, leader._twins.Count + 1);
    }

    void MakeTwins()
    {
        foreach (var template in _twinsPrefabs)
        {
            var twin = World.Content.Make(template).Get<TwinsDrone>()!;
            twin._isTwin = true;
            _twins.Add(twin);
            twin.Follow(this, _twins.Count);
        }
    }

    void Follow(TwinsDrone leader, int targetIndex)
    {
        _leader = leader;
        _targetIndex = targetIndex;
    }
}
