namespace Drellix.Game.App.Composition;

/// <summary>Binds catalogues of the content, each under its own class.</summary>
public sealed class ScriptableInstaller : InstallerComponent
{
    [Setting("Names of the catalogues.")] object[] _soList = [];

    public override void Install(Container container)
    {
        foreach (object catalogue in _soList) container.BindInstance(catalogue);
    }
}
