namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>What the cameras of the running scenes show.</summary>
    public Scenery Scenery
    {
        get
        {
            if (field is null) ViewPass.Add(field = new Scenery());
            return field;
        }
    }

    public MeshLibrary Meshes => field ??= new MeshLibrary();

    /// <summary>Shakes what the main camera shows; rules never see it.</summary>
    public CameraShakes Shakes => field ??= new CameraShakes(this);

    internal ViewPass ViewPass => field ??= new ViewPass(this);
}
