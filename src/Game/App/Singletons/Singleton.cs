namespace Drellix.Game.App.Singletons;

/// <summary>A manager of one scene that everyone can reach. The newest instance counts; without any, one is made.</summary>
/// <typeparam name="T">The class itself.</typeparam>
public abstract class Singleton<T> : Component where T : Singleton<T>, new()
{
    static InstanceOf<T> Known => World.Current.Part<InstanceOf<T>>();

    public static T Instance => Known.Find() ?? new SceneObject(typeof(T).Name).Add<T>();

    /// <summary>For those who only read a state, and must not make a manager by asking.</summary>
    public static bool Exists => Known.Find() is not null;

    protected override void OnCreated() => Known.Value = (T)this;
}
