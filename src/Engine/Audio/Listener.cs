namespace Drellix.Engine.Audio;

/// <summary>The player hears from this object. The latest one that is on counts.</summary>
public sealed class Listener : Component
{
    protected internal override void OnEnabled() => World.Audio.Ear.At = Transform;

    protected internal override void OnDisabled()
    {
        if (World.Audio.Ear.At == Transform) World.Audio.Ear.At = null;
    }
}
