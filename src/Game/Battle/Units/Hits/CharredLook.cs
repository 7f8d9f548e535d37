namespace Drellix.Game.Battle.Units;

/// <summary>Somebody who is out of the fight from the start, such as the crew of what has burst: dark, and without the line around the living.</summary>
public sealed class CharredLook : Component
{
    [Setting("Times the colours of all below it.")] Colour _colour;

    protected override void OnStarted()
    {
        foreach (var look in Object.GetAllBelow<Mesh>(withInactive: true)) (look.Material.Colour, look.Material.OutlineWidth) = (_colour, 0);
    }
}
