/*
 * Goes over the joined sceneries at four moments of the world's loop, to which the constructor
 * ties its private methods. At the beginning and end of a step, the positions of looks and cameras
 * go to their Glide. In a frame, FlyOn advances the particles, and Look compares what the cameras
 * see with what each look last learned. The list of sceneries is the only state here; a Stage adds
 * its own when enabled and removes it when disabled.
 */
namespace Drellix.Engine.Rendering;

/// <summary>
/// What happens with all that can be seen: particles fly on, looks learn whether a camera sees them and what the last step
/// moved. Stages join while they are shown.
/// </summary>
sealed class ViewPass
{
    readonly List<Scenery> _sceneries = [];

    public ViewPass(World world)
    {
        world.Loop.During(StepPhase.Begin, BeginStep);
        world.Loop.During(StepPhase.End, EndStep);
        world.Loop.During(FramePhase.Particles, FlyOn);
        world.Loop.During(FramePhase.Cameras, Look);
    }

    /// <summary>
    /// Duplicates are not checked: a scenery added twice is worked through twice in each phase, and
    /// Remove takes out one entry at a time.
    /// </summary>
    public void Add(Scenery scenery) => _sceneries.Add(scenery);

    public void Remove(Scenery scenery) => _sceneries.Remove(scenery);

    void BeginStep()
    {
        for (int i = 0; i < _sceneries.Count; i++)
        {
            var scenery = _sceneries[i];
            BeginStep(scenery.Meshes);
            BeginStep(scenery.Sprites);
            BeginStep(scenery.Patches);
            BeginStep(scenery.Shadows);
            BeginStep(scenery.Particles);
            BeginStep(scenery.Kept);
            // Cameras are not in a registry of looks, so they need a loop of their own and give
            // their Position directly.
            for (int camera = 0; camera < scenery.Cameras.Count; camera++) scenery.Cameras[camera].Glide.BeginStep(scenery.Cameras[camera].Position);
        }
    }

    /// <summary>
    /// Must cover the same registries as BeginStep, or a Glide would get one end of a step without
    /// the other.
    /// </summary>
    void EndStep()
    {
        for (int i = 0; i < _sceneries.Count; i++)
        {
            var scenery = _sceneries[i];
            EndStep(scenery.Meshes);
            EndStep(scenery.Sprites);
            EndStep(scenery.Patches);
            EndStep(scenery.Shadows);
            EndStep(scenery.Particles);
            EndStep(scenery.Kept);
            for (int camera = 0; camera < scenery.Cameras.Count; camera++) scenery.Cameras[camera].Glide.EndStep(scenery.Cameras[camera].Position);
        }
    }

    static void BeginStep<T>(Registry<T> looks) where T : Visual
    {
        // Items can hold null, so passes over a registry skip empty places.
        foreach (var look in looks.Items) look?.Glide.BeginStep(look.Transform.Position);
    }

    static void EndStep<T>(Registry<T> looks) where T : Visual
    {
        foreach (var look in looks.Items) look?.Glide.EndStep(look.Transform.Position);
    }

    void FlyOn()
    {
        for (int i = 0; i < _sceneries.Count; i++)
            foreach (var effect in _sceneries[i].Particles.Items) effect?.Advance();
    }

    void Look()
    {
        for (int i = 0; i < _sceneries.Count; i++)
        {
            var scenery = _sceneries[i];
            var cameras = scenery.Cameras;
            Look(scenery.Meshes, cameras);
            Look(scenery.Sprites, cameras);
            Look(scenery.Strokes, cameras);
            Look(scenery.Trails, cameras);
            Look(scenery.Patches, cameras);
            Look(scenery.Shadows, cameras);
            Look(scenery.Particles, cameras);
            Look(scenery.ViewAreas, cameras);
            Look(scenery.Kept, cameras);
        }
    }

    static void Look<T>(Registry<T> looks, CameraList cameras) where T : Visual
    {
        foreach (var look in looks.Items)
        {
            if (look is null) continue;
            bool isSeen = IsSeen(look, cameras);
            // Told only on a change, so a look that stays in view is not called again each frame.
            if (isSeen != look.IsInView) look.SetInView(isSeen);
        }
    }

    /// <summary>
    /// One camera is enough: its Sees must hold the bit of the object's layer and its view must not
    /// rule out the bounds. Without cameras nothing is seen. As the bounds are a ball, a look just
    /// outside the picture can still count as seen.
    /// </summary>
    static bool IsSeen(Visual look, CameraList cameras)
    {
        var bounds = look.Bounds;
        int layer = Layers.Bit(look.Object.Layer);
        for (int i = 0; i < cameras.Count; i++)
            if ((cameras[i].Sees & layer) != 0 && cameras[i].View.Sees(bounds)) return true;
        return false;
    }
}
