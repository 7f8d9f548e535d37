namespace Drellix.Game.Definitions.Loading;

/// <summary>Binds every definition table under its own class. All exist, still empty, from the start.</summary>
public sealed class BlueprintServicesInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.BindMethod(each => new SDataSet(Path.Combine(each.World.Content.Folder, "tables")));
        container.Bind<BlueprintLoader>();
        container.BindAllTypeDriveFrom<IGenericBlueprint>();
        container.Signals.Declare<LoadBlueprintDataSignal>();
        container.Signals.Declare<LoadBlueprintDataProgressSignal>(optional: true);
        container.Signals.Declare<LoadBlueprintDataSucceededSignal>(optional: true);
        container.Signals.Declare<BlueprintIsDamagedSignal>();
    }
}
