namespace Drellix.Game.Battle.Strategies;

public sealed class ReCalculateMoveAreaAction : AInstantAction
{
    [Setting] MoveArea _moveArea;

    protected override void Do() => _moveArea.CalculateMoveArea();
}
