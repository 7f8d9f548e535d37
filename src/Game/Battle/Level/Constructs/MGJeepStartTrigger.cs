namespace Drellix.Game.Battle.Level;

/// <summary>The place at which the squad sets a truck going. Until then nobody sees it.</summary>
public sealed class MGJeepStartTrigger : OneTimeColliderTrigger
{
    [Setting] ReinforcementTruck _jeep;

    public override void OnTrigger()
    {
        _jeep.Object.Show();
        _jeep.StartMove();
        Object.Hide();
    }

    protected override void OnStarted() => _jeep.Object.Hide();
}
