namespace Drellix.Game.Battle.Missions.Interception;

/// <summary>Does something if no wagon of the train is left that counts.</summary>
public sealed class TrainMoveEndAction : AInstantAction
{
    [Setting] TrainConfigurator _trainConfigurator;
    [Setting] Calls _event = new();

    protected override void Do()
    {
        if (_trainConfigurator.WagonsLeft == 0) _event.Run();
    }
}
