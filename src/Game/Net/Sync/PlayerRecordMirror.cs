/*
 * Turns signals about the player's record into messages for the server, with a
 * NetworkMessageManager deciding whether each may leave. Plain amounts and level nodes go out from
 * within the signal handler through SendSeqMess, which counts the change and then sends it. Slots,
 * items and dictionary resources first go into a FrameCollector, which later calls back the
 * matching Send method here; those use SendCounted, which raises no count and relies on that
 * having happened before. Without a connection that is in step the message is not sent, and the
 * manager marks the whole copy as due instead.
 */
namespace Drellix.Game.Net.Sync;

/// <summary>
/// Sends what changed in the player's record. Amounts are read at once, from the live record; what changes several times in one
/// frame is read once, late in it. The requests are filled anew for each change.
/// </summary>
sealed class PlayerRecordMirror
{
    readonly UserRecordManager _player;
    readonly NetworkMessageManager _server;
    /// <summary>
    /// One request serves all keys of its kind and still holds the last change, so key and value
    /// have to be set together before each send.
    /// </summary>
    readonly CSUpdateIntResource _updateIntResourceRequest = new();
    readonly CSUpdateFloatResource _updateFloatResourceRequest = new();
    readonly CSUpdateDictionaryResource _updateDictionaryResourceRequest = new();
    readonly CSUpdateVehicleSlot _updateVehicleSlotRequest = new();
    readonly FrameCollector<ResourceType> _maps;
    readonly FrameCollector<int> _slots;
    /// <summary>
    /// The action is part of the entry, so adding weapon 7 and updating it in one frame are two
    /// different entries.
    /// </summary>
    readonly FrameCollector<(ItemType Type, UpdateDataAction Action, int MapID)> _items;

    /// <summary>
    /// Creating the object is enough: the manager keeps no reference, and the handlers subscribed
    /// here do the work. A second instance on the same bus would count and send each change again.
    /// </summary>
    public PlayerRecordMirror(World world, SignalBus signalBus, UserRecordManager player, NetworkMessageManager server)
    {
        (_player, _server) = (player, server);
        _maps = new(world, server, SendDictionaryResource);
        _slots = new(world, server, SendVehicleSlot);
        _items = new(world, server, item => SendItem(item.Type, item.Action, item.MapID));

        // The signal only says that something changed. The message carries the amount that is
        // left, not the difference: 100 coins less 30 leave as 70.
        signalBus.Subscribe<CoinChangedSignal>(() => Send(NetworkResourceEnum.Gold, player.GetCoin()));
        signalBus.Subscribe<EnergyChangedSignal>(signal =>
        {
            // 0 only has the energy drawn anew.
            if (signal.ValueChange != 0) Send(NetworkResourceEnum.Energy, player.GetEnergy());
        });
        signalBus.Subscribe<CashChangedSignal>(() => Send(NetworkResourceEnum.Cash, player.GetCash()));
        signalBus.Subscribe<SpecialResourceChangedSignal>(signal => SendSpecial(signal.type));
        signalBus.Subscribe<FuelChangedSignal>(() => Send(NetworkResourceEnum.Fuel, player.GetFuel()));
        signalBus.Subscribe<CMetalChangedSignal>(() => Send(NetworkResourceEnum.CMetal, player.GetCMetal()));
        signalBus.Subscribe<PMetalChangedSignal>(() => Send(NetworkResourceEnum.PMetal, player.GetPMetal()));
        signalBus.Subscribe<RawFuelChangedSignal>(() => Send(NetworkResourceEnum.RawFuel, player.GetRawFuel()));
        signalBus.Subscribe<RawCMetalChangedSignal>(() => Send(NetworkResourceEnum.RawCMetal, player.GetRawCMetal()));
        signalBus.Subscribe<RawPMetalChangedSignal>(() => Send(NetworkResourceEnum.RawPMetal, player.GetRawPMetal()));
        signalBus.Subscribe<UpdateVehicleSlotSignal>(signal => CollectSlots(signal.Slot));
        signalBus.Subscribe<UpdateInventoryItemSignal>(signal => _items.Add((signal.Type, signal.Action, signal.MapID)));
        // Index and node come with the signal itself, so nothing is read from the record and each
        // signal has a request of its own.
        signalBus.Subscribe<UpdateLevelNodeSignal>(signal => server.SendSeqMess(new CSUpdateLevel(signal.IndexNode, signal.Node)));
    }

    /// <summary>
    /// One signal can stand for more than its own slot. If slot 2 is announced and the record also
    /// hands over slot 3 and vehicle 11, both slots are collected, and the vehicle as an update of
    /// a Car item.
    /// </summary>
    void CollectSlots(int announced)
    {
        _slots.Add(announced);
        var (slots, vehicles) = _player.TakeChangedAlong();
        foreach (int slot in slots) _slots.Add(slot);
        foreach (int vehicle in vehicles) _items.Add((ItemType.Car, UpdateDataAction.Update, vehicle));
    }

    void Send(NetworkResourceEnum key, int amount)
    {
        (_updateIntResourceRequest.Key, _updateIntResourceRequest.Val) = (key, amount);
        // While a Meanwhile passage is open the change does not count and this message is not
        // sent; the amount then travels with the whole copy.
        _server.SendSeqMess(_updateIntResourceRequest);
    }

    /// <summary>
    /// The return type of the getter picks the overload, so changing that type also changes which
    /// request the server receives.
    /// </summary>
    void Send(NetworkResourceEnum key, float amount)
    {
        (_updateFloatResourceRequest.Key, _updateFloatResourceRequest.Val) = (key, amount);
        _server.SendSeqMess(_updateFloatResourceRequest);
    }

    void SendSpecial(ResourceType type)
    {
        switch (type)
        {
            case ResourceType.TuningReset: Send(NetworkResourceEnum.TuningResetShard, _player.GetTuningResetShard()); break;
            case ResourceType.OptionChangePart: Send(NetworkResourceEnum.OptionChangePart, _player.GetOptionChangePart()); break;
            case ResourceType.OptionLockPart: Send(NetworkResourceEnum.OptionLockPart, _player.GetOptionLockPart()); break;
            case ResourceType.EvoGear: Send(NetworkResourceEnum.EvoGear, _player.GetEvoGear()); break;
            case ResourceType.DogTag: Send(NetworkResourceEnum.DogTag, _player.GetDogTag()); break;
            case ResourceType.ScratchedNote: Send(NetworkResourceEnum.ScratchedNote, _player.GetScratchedNote()); break;
            case ResourceType.BrokenShard: Send(NetworkResourceEnum.BrokenShard, _player.GetBrokenShard()); break;
            case ResourceType.SupplyTicket: Send(NetworkResourceEnum.SupplyTicket, _player.GetSupplyTicket()); break;
            case ResourceType.PowerCell: Send(NetworkResourceEnum.PowerCell, _player.GetPowerCell()); break;
            case ResourceType.UpgradeCircuit: Send(NetworkResourceEnum.UpgradeCircuit, _player.GetUpgradeCircuit()); break;
            case ResourceType.BattleMedal: Send(NetworkResourceEnum.BattleMedal, _player.GetBattleMedal()); break;
            default:
                // Types with a case above are sent at once; these wait in the collector. One that
                // converts to None is dropped here, neither counted nor sent by this class.
                if (NetworkEnumConverter.ConvertToNW_DictionaryResource(type) != NetworkDictionaryResourceEnum.None) _maps.Add(type);
                break;
        }
    }

    void SendDictionaryResource(ResourceType type)
    {
        _updateDictionaryResourceRequest.Key = NetworkEnumConverter.ConvertToNW_DictionaryResource(type);
        // The last arm reads the booster for whatever the others do not name. A type newly mapped
        // in the converter therefore needs its own arm, or the booster's amount would leave under
        // its key.
        _updateDictionaryResourceRequest.Value = type switch
        {
            ResourceType.MetalAlloy => _player.GetMetalAlloy(),
            ResourceType.WeaponShard => _player.GetWeaponShard(),
            ResourceType.DroneShard => _player.GetDroneShard(),
            ResourceType.AttachmentShard => _player.GetAttachmentShard(),
            ResourceType.Blueprint => _player.GetBlueprint(),
            ResourceType.EvoEngine => _player.GetEvoEngine(),
            ResourceType.TuningKit => _player.GetTuningKit(),
            ResourceType.LimitBreakHammer => _player.GetLimitBreakHammer(),
            _ => _player.GetBooster(),
        };
        _server.SendCounted(_updateDictionaryResourceRequest);
    }

    /// <summary>
    /// The slot is read only now, so the message shows its state at sending, not at the signal.
    /// </summary>
    void SendVehicleSlot(int slot)
    {
        (_updateVehicleSlotRequest.Index, _updateVehicleSlotRequest.Slot) = (slot, NetworkVehicleSlot.From(_player.NwGetVehicleSlotByIndex(slot)));
        _server.SendCounted(_updateVehicleSlotRequest);
    }

    void SendItem(ItemType type, UpdateDataAction action, int mapID)
    {
        // Has to come before the lookups: a removal needs only type and number, and the item may
        // no longer be found in the record.
        if (action == UpdateDataAction.Remove)
        {
            SendRemoval(type, mapID);
            return;
        }
        switch (type)
        {
            case ItemType.Weapon: SendItem(type, action, mapID, _player.GetWeaponItemByMapID(mapID), NetworkRollStatItem.From); break;
            case ItemType.Mod: SendItem(type, action, mapID, _player.GetModItemByMapID(mapID), NetworkSubUpgradableItem.From); break;
            case ItemType.Drone: SendItem(type, action, mapID, _player.GetDroneItemByMapID(mapID), NetworkRollStatItem.From); break;
            case ItemType.Attachment: SendItem(type, action, mapID, _player.GetAttachmentItemByMapID(mapID), NetworkUpgradableItem.From); break;
            // For skins the number is looked up as an ID, unlike the map IDs of the other cases.
            case ItemType.Skin: SendItem(type, action, mapID, _player.GetSkinItemByID(mapID), NetworkRegularItem.From); break;
            case ItemType.Car: SendItem(type, action, mapID, _player.GetVehicleItemByMapID(mapID), NetworkConstrainUpgradableItem.From); break;
        }
    }

    void SendRemoval(ItemType type, int mapID) =>
        _server.SendCounted(new CSRemoveInventoryItem(NetworkEnumConverter.ConvertToNW_ItemType(type), mapID));

    /// <summary>An item that was removed in the same frame has only its removal to tell, for each change that was counted.</summary>
    void SendItem<TItem, TCopy>(ItemType type, UpdateDataAction action, int mapID, TItem? item, Func<TItem, TCopy> copy) where TItem : class
    {
        // Weapon 7 added and removed in one frame leaves two entries, Add and Remove. The Add
        // finds no item and ends here, so two removals go out, one for each entry.
        if (item is null)
        {
            SendRemoval(type, mapID);
            return;
        }
        var key = NetworkEnumConverter.ConvertToNW_ItemType(type);
        // Remove has branched off before, so whatever is not Add leaves as an update. The request
        // is new each time because its type depends on the kind of copy.
        if (action == UpdateDataAction.Add) _server.SendCounted(new CSAddInventoryItem<TCopy>(key, copy(item)));
        else _server.SendCounted(new CSUpdateInventoryItem<TCopy> { Type = key, Val = copy(item) });
    }
}
