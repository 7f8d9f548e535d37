/*
 * Prepares the player's record in OnCreated, with the vehicle first and then its mod, and adds
 * further shoot strategies to the gun from OnStarted on. The second part runs as a routine because
 * the gun may not be there yet.
 */
namespace Drellix.Game.DevTools;

/// <summary>Gives the first slot a vehicle with a weapon mod on its gun.</summary>
[Order(-500)]
public sealed class TrialMod : Component
{
    [Setting("Row in the table of vehicles.")] int _vehicle;
    [Setting("Row in the table of weapon mods; -1 for a plain gun.")] int _mod = -1;
    [Setting("Rows in the table of shoot strategies that its gun has besides.")] int[] _strategies = [];
    [Inject] readonly UserRecordManager _record;
    [Inject] readonly WMModifierCreator _creator;

    protected override void OnCreated()
    {
        TrialSquad.Put(_record, _vehicle);
        // The mod goes into the inventory first, as the ID returned there is the one that gets
        // fitted. A negative row passes null instead.
        _record.SetModsConstrainToVehicle(_vehicle, _mod < 0 ? null : [_record.AddModToInventory(_mod, 0, "trial")]);
    }

    protected override void OnStarted()
    {
        if (_strategies.Length > 0) StartRoutine(AddStrategies());
    }

    IEnumerator<Wait> AddStrategies()
    {
        // Looks again each frame until a gun is found and its strategy list exists, since the loop
        // below adds to that list.
        GunProcessor? gun;
        while ((gun = World.Scenes.FindFirst<GunProcessor>())?.AWmShootStrategies is null) yield return Wait.NextFrame;
        foreach (int id in _strategies)
        {
            var strategy = _creator.CreateShootStrategy(id, (int)WMBulletType.Projectile, -1, -1);
            // Tied to the found gun before it joins the list, so the gun does not meet a strategy
            // without its shooter and root.
            strategy.Init(new ShootInputParam(gun.ShooterInfo, gun.Transform, null, gun, gun.GunRoot), null);
            gun.AWmShootStrategies.AddStratey(strategy);
        }
    }
}
