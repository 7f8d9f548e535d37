/*
 * Turns signals about changes in the base into messages to the server. The constructor does all
 * the wiring; after that the signals drive everything. A signal brings just an action and an ID,
 * or nothing at all, and the record is looked up in the basement manager when the message is made.
 * Staff changes pass through a collector to SendStaff and leave by SendCounted, while the others
 * leave by SendSeqMess straight from their handler.
 */
namespace Drellix.Game.Net.Sync;

/// <summary>Sends what changed in the home base. An entry that is gone by then is sent as missing.</summary>
sealed class BaseRecordMirror
{
    readonly BasementRecordManager _basement;
    readonly NetworkMessageManager _server;
    /// <summary>
    /// Shared by all staff updates: SendStaff puts the current record in just before sending, so it
    /// holds the latest one only.
    /// </summary>
    readonly CSUpdateStaff _updateStaffRequest = new();

    public BaseRecordMirror(World world, SignalBus signalBus, BasementRecordManager basement, NetworkMessageManager server)
    {
        (_basement, _server) = (basement, server);
        // Takes the action and ID without the record, so SendStaff reads the staff member as it is
        // when the collector calls back.
        var staff = new FrameCollector<(UpdateDataAction Action, int ID)>(world, server, change => SendStaff(change.Action, change.ID));

        signalBus.Subscribe<UpdateBmStaffSignal>(signal => staff.Add((signal.Action, signal.ID)));
        // An addition sends the whole list of deployments and ignores the ID; an update sends one
        // entry.
        Subscribe<UpdateBarrackDeploymentSignal>(
            add: _ => new CSUpdateListDeployment(basement.GetBarrackRecord().GetListDeployment()),
            update: id => new CSUpdateDeployment(basement.GetBarrackDeploymentWithID(id)),
            remove: id => new CSRemoveDeployment(id));
        Subscribe<UpdateFactorySupplementItemSignal>(
            add: id => new CSCreateFactorySupplementItem(basement.GetFactorySupplementItemRecordByID(id)),
            update: id => new CSUpdateFactorySupplementItem(basement.GetFactorySupplementItemRecordByID(id)));
        Subscribe<UpdateTechLabCraftItem>(
            add: id => new CSCreateCraftItem(basement.GetCraftItemByID(id)),
            update: id => new CSUpdateCraftItem(basement.GetCraftItemByID(id)));
        Subscribe<UpdateServiceCenterSupplement>(
            add: id => new CSCreateServiceSupplementItem(basement.GetServiceSupplementItemRecordByID(id)),
            update: id => new CSUpdateServiceSupplementItem(basement.GetServiceSupplementItemRecordByID(id)));
        Subscribe<UpdateMedicalBayStaffRecord>(
            add: id => new CSAddMedicalRecordToMedicalBay(basement.GetMedicalRecordFromID(id)),
            remove: id => new CSRemoveMedicalRecordFromMedicalBay(id));
        signalBus.Subscribe<UpdateBarrackNoDeploymentSignal>(() => server.SendSeqMess(new CSUpdateBarrackNoDeployment(basement.GetBarrackRecord())));
        signalBus.Subscribe<UpdateFactoryNoSupplementItemSignal>(() => server.SendSeqMess(new CSUpdateFactoryNoSupplement(basement.GetFactoryRecord())));
        signalBus.Subscribe<UpdateTechLabNoCraftItem>(() => server.SendSeqMess(new CSUpdateTechLabNoCraft(basement.GetTechLabRecord())));
        signalBus.Subscribe<UpdateServiceCenterNoSupplement>(() =>
            server.SendSeqMess(new CSUpdateServiceCenterNoSupplement(basement.GetServiceCenterRecord())));

        // An action without a maker sends nothing: Remove with ID 7 is dropped for a craft item,
        // but becomes a removal message for 7 in the medical bay.
        void Subscribe<T>(Func<int, CSMessage> add, Func<int, CSMessage>? update = null, Func<int, CSMessage>? remove = null) where T : BaseListChangedSignal =>
            signalBus.Subscribe<T>(signal =>
            {
                // Whatever is neither Add nor Update counts as a removal here, whereas SendStaff
                // ignores actions it does not list.
                var make = signal.Action switch { UpdateDataAction.Add => add, UpdateDataAction.Update => update, _ => remove };
                if (make is not null) server.SendSeqMess(make(signal.ID));
            });
    }

    void SendStaff(UpdateDataAction action, int id)
    {
        switch (action)
        {
            case UpdateDataAction.Add: _server.SendCounted(new CSAddStaff(_basement.GetStaffWithId(id))); break;
            case UpdateDataAction.Update:
                _updateStaffRequest.StaffRecord = _basement.GetStaffWithId(id);
                _server.SendCounted(_updateStaffRequest);
                break;
            case UpdateDataAction.Remove: _server.SendCounted(new CSRemoveStaff(id)); break;
        }
    }
}
