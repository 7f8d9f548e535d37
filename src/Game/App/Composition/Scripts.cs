namespace Drellix.Game.App.Composition;

/// <summary>Makes objects of the classes that rows of the tables name.</summary>
public static class Scripts
{
    /// <param name="given">Mostly the row. The container serves whatever else the class asks for.</param>
    public static T Create<T>(Container container, string name, params object[] given) where T : class =>
        (T)container.Create(Find<T>(container.World, name), given);

    /// <summary>For classes that need no services.</summary>
    public static T Create<T>(string name, params object[] given) where T : class => (T)Activator.CreateInstance(Find<T>(World.Current, name), given)!;

    static Type Find<T>(World world, string name) =>
        world.Content.Classes.Find(name, typeof(T)) ?? throw new InvalidDataException($"\"{name}\" is no {typeof(T).Name}.");
}
