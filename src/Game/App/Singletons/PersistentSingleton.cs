namespace Drellix.Game.App.Singletons;

/// <summary>One object for the whole run. The first instance stays through all scenes; those that later scenes bring end themselves.</summary>
/// <typeparam name="T">The class itself.</typeparam>
public abstract class PersistentSingleton<T> : Component where T : PersistentSingleton<T>, new()
{
    static InstanceOf<T> Known => World.Current.Part<InstanceOf<T>>();

    public static T Instance => Known.Find() ?? new SceneObject(typeof(T).Name).Add<T>();

    protected override void OnCreated()
    {
        if (Known.Value is { } first && first != this)
        {
            Object.Destroy();
            return;
        }
        Known.Value = (T)this;
        Object.Survive();
    }
}
