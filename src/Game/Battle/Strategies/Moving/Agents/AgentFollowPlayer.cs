namespace Drellix.Game.Battle.Strategies;

/// <summary>Runs after the squad, and looks where it is every few steps.</summary>
public sealed class AgentFollowPlayer : ABaseAgentMoveStrategy
{
    [Setting("Physics steps between two looks.")] int _framePerCalculate = 30;
    [Inject] readonly PlayerTransform _playerTrans;

    int _frameCount;

    public override Vector2 ComputeNextMovement(float deltaTime)
    {
        _frameCount--;
        if (_frameCount <= 0)
        {
            _frameCount = _framePerCalculate;
            SetAgentDestination(_playerTrans.GetPosition);
        }
        return Follow();
    }
}
