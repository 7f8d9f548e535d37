/*
 * IsBlocked looks ahead from each start and keeps its answer, which OnArrived reads to tell a run
 * that ended at an obstacle from one that got across. Only the former runs the hit calls, after
 * what the base does on arrival.
 */
namespace Drellix.Game.Battle.Bosses;

/// <summary>Rams across the arena, or until something stands in its way: whoever lures it there has gained time.</summary>
public sealed class RammedBossMoveObstacleRestrict : RammedBossMovePlus, IChecked
{
    [Setting("They look ahead, each along its own way.")] Transform[] _checkStarts = [];
    [Setting("World units that they see.")] float _lengthCheck = 1;
    [Setting("Layers that end the run, as a mask.")] int _checkLayer = 1 << Layers.Obstacle;
    [Setting("It has run into something.")] Calls _onHitObstacle = new();

    bool _isStuck;

    public IEnumerable<string> Check()
    {
        if (_checkStarts.Length == 0) yield return "checkStarts is empty; it would run through every wall.";
    }

    public override void OnExecute()
    {
        // Cleared before the base begins, so that an obstacle of the last run doesn't count in
        // this one.
        _isStuck = false;
        base.OnExecute();
    }

    /// <summary>
    /// One start that sees something is enough. Each call overwrites the last answer.
    /// </summary>
    protected override bool IsBlocked() => _isStuck = Array.Exists(_checkStarts, SeesWall);

    protected override void OnArrived()
    {
        base.OnArrived();
        if (_isStuck) _onHitObstacle.Run();
    }

    bool SeesWall(Transform start) => World.Physics.Ray(start.Position.Flat(), start.Forward.Flat().Normal(), _lengthCheck, _checkLayer, out _);
}
