namespace Drellix.Game.Battle.Bosses;

/// <summary>Tells when its hull begins to turn on the spot and when it has turned.</summary>
public class TankMoveWithSound : BossMovement
{
    [Setting] Calls _onStartRotate = new(), _onStopRotate = new();

    protected override void OnTurning(bool isTurning)
    {
        var calls = isTurning ? _onStartRotate : _onStopRotate;
        calls.Run();
    }
}
