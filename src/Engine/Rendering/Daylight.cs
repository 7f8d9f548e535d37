/*
 * Keeps one Atmosphere, which the settings write into, and hands that same object to the world's
 * scenery while the component is enabled. Because it is shared and not copied, a setting changed
 * later reaches the scenery at once. Disabling puts a default Atmosphere back.
 */
namespace Drellix.Engine.Rendering;

/// <summary>Gives its scene a light and a haze of its own. Without one a scene has the warm evening of the battles.</summary>
public sealed class Daylight : Component, IChecked
{
    readonly Atmosphere _own = new();

    [Setting("Where the sun stands: across and along the map, then its height.")]
    Vector3 SunAt
    {
        // Height is positive in the setting but negative z in the world, so z is flipped both
        // ways. Only the direction is kept: 0 3 4 reads back as 0 0.6 0.8.
        get => _own.Sun * new Vector3(1, 1, -1);
        set => _own.Sun = Vector3.Normalize(value * new Vector3(1, 1, -1));
    }

    [Setting("Colour of the lines around models.")] Colour Outline { get => _own.Outline; set => _own.Outline = value; }

    [Setting("Light of the sun.")] Colour Sun { get => _own.SunColour; set => _own.SunColour = value; }

    [Setting("Light from above, without the sun.")] Colour Sky { get => _own.Sky; set => _own.Sky = value; }

    [Setting("Light from below.")] Colour Earth { get => _own.Earth; set => _own.Earth = value; }

    [Setting("How much brighter figures stand than all around them; 1 is not at all.")] float Spot { get => _own.Spot; set => _own.Spot = value; }

    [Setting("Colour of the distance; its opacity is the most that it covers.")] Colour Haze { get => _own.Haze; set => _own.Haze = value; }

    [Setting("Where the haze begins, in world units from the middle of the picture.")] float HazeFrom { get => _own.HazeFrom; set => _own.HazeFrom = value; }

    [Setting("How much further it is full, in world units.")] float HazeDepth { get => _own.HazeDepth; set => _own.HazeDepth = value; }

    [Setting("Colour of the shadows; its opacity is how dark they are.")] Colour Shade { get => _own.Shade; set => _own.Shade = value; }

    [Setting("Colour of the dust that is raised here.")] Colour Dust { get => _own.Dust; set => _own.Dust = value; }

    IEnumerable<string> IChecked.Check()
    {
        // Written as a negation so that NaN is reported too: a setting of 0 0 0 cannot be
        // normalized and fails every comparison.
        if (!(_own.Sun.Z < 0)) yield return $"sunAt is {SunAt.X} {SunAt.Y} {SunAt.Z}; a sun below the map lights nothing.";
    }

    protected internal override void OnEnabled() => World.Scenery.Atmosphere = _own;

    /// <summary>
    /// Compares by reference, so only the Atmosphere that this component set is taken away.
    /// </summary>
    protected internal override void OnDisabled()
    {
        // The next scene may have its own by now.
        if (World.Scenery.Atmosphere == _own) World.Scenery.Atmosphere = new Atmosphere();
    }
}
