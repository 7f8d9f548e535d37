namespace Drellix.Game.App.Singletons;

/// <summary>One instance a scene, never made by asking: a newer one ends the older ones.</summary>
/// <typeparam name="T">The class itself.</typeparam>
public abstract class UglyHumbleSingleton<T> : Component where T : UglyHumbleSingleton<T>
{
    static InstanceOf<T> Known => World.Current.Part<InstanceOf<T>>();

    public static T? Instance => Known.Find();

    /// <summary>Game time at which it woke, in seconds.</summary>
    public float InitializationTime { get; private set; }

    protected override void OnCreated()
    {
        InitializationTime = World.Time.Now;
        foreach (var other in World.Scenes.FindAll<T>(withInactive: true))
            if (other != this && other.InitializationTime < InitializationTime) other.Object.Destroy();
        Known.Value ??= (T)this;
    }
}
