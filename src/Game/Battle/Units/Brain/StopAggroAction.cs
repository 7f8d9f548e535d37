namespace Drellix.Game.Battle.Units;

/// <summary>Breaks a fight off as soon as the trigger holds. The unit stays on its guard.</summary>
public sealed class StopAggroAction : AConditionalAction
{
    [Setting] SceneObject? _aggroEffect;
    [Setting] SceneObject? _highAlertEffect;
    [Setting] DetectAggroAction _detectAggroAction;
    [Inject] readonly EnemyState _enemyState;

    protected override void Step()
    {
        if (!IsTriggered) return;
        _detectAggroAction.CheckPlayerInDetectRange();
        _aggroEffect?.Hide();
        _highAlertEffect?.Show();
        _enemyState.IsAggro = false;
        End();
    }
}
