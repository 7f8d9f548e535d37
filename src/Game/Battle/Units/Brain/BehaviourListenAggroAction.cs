/*
 * Shows the effect if one is set, then fires its one reused signal with the unit as caller, all
 * within Do.
 */
namespace Drellix.Game.Battle.Units;

/// <summary>Calls those near the unit, once.</summary>
public sealed class BehaviourListenAggroAction : AInstantAction
{
    [Setting] SceneObject? _aggroEffect;
    [Setting] BaseEnemy _baseEnemy;

    readonly EnemyAggroSignal _aggroSignal = new();

    protected override void Do()
    {
        _aggroEffect?.Show();
        _aggroSignal.enemy = _baseEnemy;
        _signal.Fire(_aggroSignal);
    }
}
