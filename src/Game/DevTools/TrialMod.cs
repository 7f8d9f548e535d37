namespace Drellix.Game.DevTools;

/// <summary>Gives the first slot a vehicle with a weapon mod on its gun.</summary>
[Order(-500)]
public sealed class TrialMod : Component
{
    [Setting("Row in the table of vehicles.")] int _vehicle;
    [Setting("Row in the table of weapon mods; -1 for a plain gun.")] int _mod = -1;
    [Inject] readonly UserRecordManager _record;

    protected override void OnCreated()
    {
        TrialSquad.Put(_record, _vehicle);
        _record.SetModsConstrainToVehicle(_vehicle, _mod < 0 ? null : [_record.AddModToInventory(_mod, 0, "trial")]);
    }
}
