namespace Drellix.Game.Battle.Level;

/// <summary>The area behind a gate's leaf.</summary>
public sealed class GatePassage : OneTimeColliderTrigger
{
    [Setting] LevelGate _gate;

    public override void OnTrigger() => _gate.Pass();
}
