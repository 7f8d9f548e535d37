/*
 * Makes the world's tweens on first use, which also hooks their passes into its loop.
 */
namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    public Tweens.Tweens Tweens => field ??= new Tweens.Tweens(this);
}
