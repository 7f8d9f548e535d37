namespace Drellix.Game.UI.Shared;

/// <summary>Says whether what a player typed can be taken.</summary>
public abstract class AInputChecker : Component
{
    public abstract bool ValidateInputField(string? newInput);
}
