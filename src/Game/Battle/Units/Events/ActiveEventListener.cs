namespace Drellix.Game.Battle.Units;

/// <summary>Calls others whenever its object is switched on or off.</summary>
public sealed class ActiveEventListener : Component
{
    [Setting("It is on.")] Calls _whenEnabled = new();
    [Setting("It is off.")] Calls _whenDisabled = new();

    protected override void OnEnabled() => _whenEnabled.Run();

    protected override void OnDisabled() => _whenDisabled.Run();
}
