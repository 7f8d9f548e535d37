namespace Drellix.Game.Battle.Units;

// How others wake, call and lead the unit.

public partial class BaseEnemy
{
    [Setting] public AggroType AggroType { get; private set; }
    [Setting("The action of the phase to which a call to fight jumps; -1 for none.")] int _aggroActionIndex = -1;
    [Setting] MainBehaviourAction? mainBehaviourAction;
    [Setting] DetectAggroAction? detectAggroAction;

    readonly EnemyForceAggroSignal _forceAggroSignal = new();

    /// <summary>Another unit calls for help.</summary>
    public void ListenAggroSignal()
    {
        if (EnemyState.IsFree) ForceAggro();
    }

    public void ForceAggro()
    {
        if (IsDestroyed()) return;
        EnemyState.IsAggro = true;
        _signal.Fire(_forceAggroSignal);
        _acts?.ForceRunLoopActionAtIndex(_aggroActionIndex);
    }

    /// <summary>While it patrols somebody else moves it, and only its starting act runs.</summary>
    public void SetPatrolEnable(bool enable, bool forceAggro)
    {
        EnemyState.IsPatrol = enable;
        if (enable)
        {
            StopActions();
            _acts?.RunStartingActionOnly();
        }
        else
        {
            StartActions();
            if (forceAggro) ForceAggro();
        }
        Object.GetBelow<MoveArea>()?.CalculateMoveArea();
    }

    /// <summary>It has noticed something, and shows it.</summary>
    public void SetupVisualAlert()
    {
        mainBehaviourAction?.SetupVisualAlert();
        detectAggroAction?.SetupVisualAlert();
    }

    /// <summary>For those who move it while its script rests: it goes on looking for the player.</summary>
    public void UpdateMainBehaviour()
    {
        mainBehaviourAction?.LookForPlayer();
        detectAggroAction?.LookForPlayer();
    }
}

public sealed class EnemyForceAggroSignal;
