namespace Drellix.Game.DevTools;

/// <summary>Lets an escort of each kind ride along, and gives all of them better guns.</summary>
public sealed class TrialEscorts : Component
{
    static readonly WMGunType[] _kinds = [WMGunType.Kinetic, WMGunType.Energy, WMGunType.Crush];

    public void Join()
    {
        foreach (var kind in _kinds) PrisonMinionSpawner.Instance.SpawnMinion(kind, 0);
    }

    public void Upgrade()
    {
        foreach (var gun in World.Scenes.Active.Root.GetAllBelow<MinionGun>()) gun.UpgradeRank();
    }
}
