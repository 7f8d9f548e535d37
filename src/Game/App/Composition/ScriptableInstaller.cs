namespace Drellix.Game.App.Composition;

/// <summary>Binds catalogues of the content, each under its own class.</summary>
public sealed class ScriptableInstaller : InstallerComponent
{
    [Setting("Names of the catalogues.")] string[] _soList = [];

    public override void Install(Container container)
    {
        foreach (string name in _soList)
            container.BindInstance(World.Content.Get<object>(name) ?? throw new KeyNotFoundException($"There is no catalogue \"{name}\"."));
    }
}
