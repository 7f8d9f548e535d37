namespace Drellix.Game.App.Singletons;

/// <summary>One object that stays through all scenes until a newer one takes its place.</summary>
/// <typeparam name="T">The class itself.</typeparam>
public abstract class PersistentHumbleSingleton<T> : Component where T : PersistentHumbleSingleton<T>, new()
{
    static InstanceOf<T> Known => World.Current.Part<InstanceOf<T>>();

    public static T Instance => Known.Find() ?? new SceneObject(typeof(T).Name).Add<T>();

    /// <summary>Game time at which it woke, in seconds.</summary>
    public float InitializationTime { get; private set; }

    protected override void OnCreated()
    {
        InitializationTime = World.Time.Now;
        Object.Survive();
        foreach (var other in World.Scenes.FindAll<T>())
            if (other != this && other.InitializationTime < InitializationTime) other.Object.Destroy();
        Known.Value ??= (T)this;
    }
}
