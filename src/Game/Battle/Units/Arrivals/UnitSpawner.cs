namespace Drellix.Game.Battle.Units;

/// <summary>Brings one unit each time it is asked: chooses a place, leads the unit in and tells the battle when it is there.</summary>
public class UnitSpawner : Component, IChecked
{
    [Setting("Template of the unit.")] protected SceneObject _goEnemy;
    [Setting("Where the unit appears.")] protected ASpawnStrategy _aSpawnStrategy;
    [Setting("How it comes from there.")] protected AMoveBeforeSpawnStrategy _aMoveBeforeSpawnStrategy;
    [Inject] protected readonly SignalBus _signalBus;

    public IEnumerable<string> Check()
    {
        if (_goEnemy.Get<BaseEnemy>() is null) yield return $"\"{_goEnemy.Name}\" is no unit.";
    }

    /// <summary>The spawner goes along with its unit.</summary>
    public virtual void Spawn()
    {
        Transform.Position = _aSpawnStrategy.GetSpawnPosition();
        var unit = Reinforcements.Bring(_goEnemy, Transform.Position, Transform);
        _aMoveBeforeSpawnStrategy.Move(Transform, Transform.Position, () => Reinforcements.Announce(unit, _signalBus));
    }
}

/// <summary>Stays where it is, so that several of its units can be on their way at once.</summary>
public sealed class UnitMultiSpawner : UnitSpawner
{
    public override void Spawn()
    {
        var place = _aSpawnStrategy.GetSpawnPosition();
        var unit = Reinforcements.Bring(_goEnemy, place);
        _aMoveBeforeSpawnStrategy.Move(unit.Transform, place, () => Reinforcements.Announce(unit, _signalBus));
    }
}
