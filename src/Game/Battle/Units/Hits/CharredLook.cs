namespace Drellix.Game.Battle.Units;

/// <summary>Somebody who is out of the fight from the start, such as the crew of what has burst.</summary>
public sealed class CharredLook : Component
{
    protected override void OnStarted()
    {
        foreach (var look in Object.GetAllBelow<Mesh>(withInactive: true)) look.Material.IsCharred = true;
    }
}
