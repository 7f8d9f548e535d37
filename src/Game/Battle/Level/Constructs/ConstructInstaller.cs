namespace Drellix.Game.Battle.Level;

/// <summary>Gives a construct signals of its own, which never leave it.</summary>
public sealed class ConstructInstaller : InstallerComponent
{
    public override void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<LoadEnemyHealthSignal>(optional: true);
        signals.Declare<EnemyHealthChangeSignal>(optional: true);
        signals.Declare<EnemyHitSignal>(optional: true);
        signals.Declare<EnemyHitVisualSignal>(optional: true);
    }
}
