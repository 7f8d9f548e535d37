namespace Drellix.Game.Battle.Bosses;

/// <summary>Lets a boss and its parts hear how many of them are left.</summary>
public sealed class BossFragmentInstaller : InstallerComponent
{
    public override void Install(Container container)
    {
        container.Signals.Declare<BossFragmentExplodeSignal>(optional: true);
        container.Signals.Declare<ChangePhaseSignal>(optional: true);
    }
}
