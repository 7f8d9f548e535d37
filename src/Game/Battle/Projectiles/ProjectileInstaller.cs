namespace Drellix.Game.Battle.Projectiles;

/// <summary>Makes the parts of guns and bullets that tables name.</summary>
public sealed class ProjectileInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<WMModifierCreator>().AtStart();
        container.Bind<WMContactConditionCreator>().AtStart();
        container.Bind<SplitPieces>();
        container.Bind<PlayerBulletDebuff>();
        container.Bind<WMShootStrategyConditionCreator>().AtStart();
    }
}
