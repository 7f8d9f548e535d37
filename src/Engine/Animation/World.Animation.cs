/*
 * Creates the animator list on first use, which hooks it into the frame loop.
 */
namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    internal Animators Animators => field ??= new Animators(this);
}
