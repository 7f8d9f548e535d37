namespace Drellix.Game.PlayerData.Managers;

// Rewards, costs and grants of any kind. Callers ask whether the player has enough before they spend.

public sealed partial class UserRecordManager
{
    public void AddResource(ResourceRecord record, string where, string? details = null) =>
        AddResourceWithType(record.Type, record.ItemID, record.Amount, record.Level, where, details);

    /// <summary>Grants an amount or an item. Staff, points and friendship are granted elsewhere.</summary>
    public void AddResourceWithType(ResourceType type, int id, int amount, int level, string where, string? detail = null)
    {
        if (_resources.Find(type) is { } resource)
        {
            resource.Add(amount, id, where, detail);
            return;
        }
        switch (type)
        {
            case ResourceType.Vehicle when _vehicles.TryGetValue(id, out var vehicle): AddVehicleToInventory(id, vehicle.StartingLevel, where); break;
            case ResourceType.Drone: AddDroneToInventory(id, level, where); break;
            case ResourceType.Attachment: AddAttachmentToInventory(id, level, where); break;
            case ResourceType.WeaponMod: AddModToInventory(id, level, where); break;
            case ResourceType.Skin: AddSkinToInventory(id); break;
            case ResourceType.BattlePassExp: AddExpBattlePass(id, amount, where, detail); break;
        }
    }

    /// <summary>Only for fuel and metals.</summary>
    public void AddFloatResourceWithType(ResourceType type, int id, float amount, int level, string where, string? detail = null) =>
        _resources.AddFraction(type, amount, where, detail);

    /// <summary>A drone is given away by its map id.</summary>
    public void MinusResourceWithType(ResourceType type, int id, int amount, string where, string? detail = null)
    {
        if (type == ResourceType.Drone) RemoveDroneInInventory(id);
        else _resources.Find(type)?.Spend(amount, id, where, detail);
    }

    /// <summary>Only for fuel and metals.</summary>
    public void MinusFloatResourceWithType(ResourceType type, int id, float amount, string where, string? detail = null) =>
        _resources.SpendFraction(type, amount, where, detail);

    /// <summary>Fractions are cut off. Of vehicles the number owned; 0 for boosters and what is no amount.</summary>
    public int GetResourceWithType(ResourceType type, int id) => type switch
    {
        ResourceType.Vehicle => Data.Inventory.Vehicles.Count,
        ResourceType.Booster => 0,
        _ => _resources.Find(type)?.Read(id) ?? 0,
    };

    public float GetResourceWithTypeFloat(ResourceType type) => (_resources.Find(type) as FractionEntry)?.Read() ?? 0;

    public bool IsEnoughResource(ResourceRecord item) => GetResourceWithType(item.Type, item.ItemID) >= item.Amount;

    public bool IsEnoughResource(ResourceRecord[] items) => IsEnoughResource(items, out _);

    /// <summary>Several costs of the same kind count together.</summary>
    public bool IsEnoughResource(ResourceRecord[] items, out ResourceRecord firstResourceNotEnough)
    {
        for (int i = 0; i < items.Length; i++)
        {
            var item = items[i];
            long needed = item.Amount;
            for (int before = 0; before < i; before++)
                if (IsSameStock(items[before], item)) needed += Math.Max(0, items[before].Amount);
            if (GetResourceWithType(item.Type, item.ItemID) >= needed) continue;
            firstResourceNotEnough = item;
            return false;
        }
        firstResourceNotEnough = default;
        return true;
    }

    /// <summary>All of it can be granted. Ask before the player pays for it: what goes beyond the most that one can own is refused.</summary>
    public bool HasRoomFor(params ResourceRecord[] items)
    {
        foreach (var item in items)
        {
            long added = items.Where(other => IsSameStock(other, item)).Sum(other => (long)Math.Max(0, other.Amount));
            if (_resources.Find(item.Type)?.HasRoomFor(added, item.ItemID) == false) return false;
        }
        return true;
    }

    public void AddResources(ResourceRecord[] items, string where, string? detail = null) => AddResourcesExceptType(items, [], where, detail);

    public void MinusResources(ResourceRecord[] items, string where, string? detail = null) => MinusResourcesExceptType(items, [], where, detail);

    public void MinusResources(ResourceRecord item, string where, string? detail = null) =>
        MinusResourceWithType(item.Type, item.ItemID, item.Amount, where, detail);

    public void AddResourcesExceptType(ResourceRecord[] items, ResourceType[] exceptTypes, string where, string? detail = null)
    {
        foreach (var item in items)
            if (!exceptTypes.Contains(item.Type)) AddResource(item, where, detail);
    }

    public void MinusResourcesExceptType(ResourceRecord[] items, ResourceType[] exceptTypes, string where, string? detail = null)
    {
        foreach (var item in items)
            if (!exceptTypes.Contains(item.Type)) MinusResources(item, where, detail);
    }

    /// <summary>Leaves a part of the coins, rounded up.</summary>
    public bool DivideCoin(float factor, string where, string? details = null)
    {
        if (!(factor > 1) || GetCoin() < factor) return false;
        _resources.Set(ResourceType.Coin, (int)Math.Ceiling(GetCoin() / (double)factor), where, details);
        return true;
    }

    bool IsSameStock(ResourceRecord a, ResourceRecord b) =>
        a.Type == b.Type && (a.ItemID == b.ItemID || _resources.Find(a.Type) is not { IsByItem: true });
}
