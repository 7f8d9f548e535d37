/*
 * Makes the sound desk on first use, bound to this world.
 */
namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    public SoundDesk Audio => field ??= new SoundDesk(this);

    public Haptics Haptics { get; } = new();
}
