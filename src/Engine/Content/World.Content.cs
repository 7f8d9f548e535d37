namespace Drellix.Engine.Scenes;

public sealed partial class World
{
    ContentLibrary? _content;

    /// <summary>Everything that content files hold. The host opens it with <see cref="UseContent"/>; until then it is empty.</summary>
    public ContentLibrary Content => _content ??= new ContentLibrary(this, ContentIndex.Of(), new ClassRegistry(typeof(World).Assembly));

    /// <summary>Takes templates, scenes and all other things from these files and these classes.</summary>
    public ContentLibrary UseContent(ContentIndex index, ClassRegistry classes)
    {
        _content = new ContentLibrary(this, index, classes);
        Scenes.Source = _content;
        return _content;
    }

    /// <summary>Parts of the world that can be injected without a binding.</summary>
    internal object? PartOf(Type type) =>
        type == typeof(RandomSource) ? Random
        : type == typeof(ContentLibrary) ? Content
        : type == typeof(TextBook) ? Texts
        : type == typeof(PoolBook) ? Pools
        : type == typeof(AssetCatalogue) ? Assets
        : type == typeof(GameTime) ? Time
        : type == typeof(PlayerFolder) ? Folder
        : type == typeof(SceneManager) ? Scenes
        : null;
}
