namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    /// <summary>Pointers and keys, fed by the host.</summary>
    public Input.InputState Input => field ??= new Input.InputState(this);
}
