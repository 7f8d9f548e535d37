namespace Drellix.Game.Battle.Level;

/// <summary>Clean air in the middle of gas.</summary>
public sealed class ShelterInToxicGas : ColliderTrigger
{
    [Inject] readonly GasPoisoning _poisoning;

    public override void OnTrigger() => _poisoning.EnterShelter();

    public override void ExitTrigger() => _poisoning.LeaveShelter();
}
