namespace Drellix.Game.Battle.Combat;

// What raises a vehicle from outside: the others of the squad, the base and the VIP level. Each array has a percent for each BuffType.

public sealed partial class SquadStats
{
    [Inject] readonly VehiclePartyBuffBlueprint _partyTable;
    [Inject] readonly VIPBlueprint _vipTable;

    /// <summary>Of the base's service center and the VIP level.</summary>
    public float[] GetAllExternalBuff()
    {
        var buffs = new float[GameServices.GetEnumCount<BuffType>()];
        foreach (var (type, amount) in basement.GetSerCenBuffStatData()?.Effect ?? [])
            if (type is not (BuffType.TypedAttack or BuffType.ClassAttack)) buffs[(int)type] += amount;
        int vipLevel = _vipTable.GetVipLevel(player.GetVipPoint());
        for (int i = 0; i < buffs.Length; i++) buffs[i] += _vipTable.GetVehicleBuffValue(vipLevel, (BuffType)i, StatModType.PercentAdd);
        return buffs;
    }

    /// <summary>Adds one array to another, as far as both reach.</summary>
    public static void AddBuff(float[] A, float[] B)
    {
        for (int i = 0; i < Math.Min(A.Length, B.Length); i++) A[i] += B[i];
    }

    /// <summary>What the squad of the garage gives to a vehicle of it, which counts itself.</summary>
    float[] GetPartyBuff(int vehicleID)
    {
        var buffs = new float[GameServices.GetEnumCount<BuffType>()];
        for (int slot = 0; slot < SlotCount; slot++) AddPartyBuff(buffs, vehicleID, player.GetVehicleIDAtSlot(slot));
        return buffs;
    }

    /// <summary>Bonuses for a class or damage class count only for vehicles that have it.</summary>
    void AddPartyBuff(float[] buffs, int receiverID, int giverID)
    {
        if (player.GetVehicleItemByID(giverID) is not { } giver) return;
        int level = _partyTable.GetLevelPartyBuff(giverID, giver.Level);
        if (level < 0) return;
        var receiver = _vehicleTable.GetValueOrDefault(receiverID);
        for (int i = 0; i < _partyTable.GetBuffOfPartyBuffQuantity(giverID, level); i++)
        {
            var type = _partyTable.GetTypeBuffOfPartyBuff(giverID, level, i);
            int detail = _partyTable.GetDetailIDBuffOfPartyBuff(giverID, level, i);
            bool counts = type switch
            {
                BuffType.ClassAttack => detail == (int?)receiver?.Class,
                BuffType.TypedAttack => detail == (int?)receiver?.DamageClass,
                _ => true,
            };
            if (counts) buffs[(int)type] += _partyTable.GetValueBuffOfPartyBuff(giverID, level, i);
        }
    }
}
