/*
 * Carries the home base to the server in two ways. Events numbered 4 move the whole base and have
 * answer types here; events numbered 5 report one change at a time as plain CSMessages, with no
 * answer type beside them. For buildings that own a list, the building's own numbers and the
 * entries of its list travel in separate messages, so a change to both needs both. Bodies can look
 * alike from one message to the next, and then the event name alone tells the server what is
 * meant.
 */
using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// The home base for the server's copy: whole, or the part that changed. Its records travel as they are stored.

public sealed class CSUpdateBasementData(BasementRecord basement) : RCSMessage
{
    [JsonPropertyName("b")] public BasementRecord BasementRecord = basement;

    public override string GetEvent() => "c4.1";
}

public sealed class SCUpdateBasementData : SCMessage
{
    /// <summary>
    /// False also when the body lacks this key, since the serializer leaves a missing value at its
    /// default.
    /// </summary>
    [JsonPropertyName("s")] public bool Success;
    [JsonPropertyName("c")] public int Code;
    [JsonPropertyName("m")] public string? Message;

    public override string GetEvent() => "s4.1";
}

public sealed class CSGetBasementData : RCSMessage
{
    public override string GetEvent() => "c4.2";
}

public sealed class SCGetBasementData : SCMessage
{
    /// <summary>
    /// Null when the body brings no base. Passing that null on to ReloadGameModel.NwBaseRecord
    /// would start the base anew, so find out first why it is missing.
    /// </summary>
    [JsonPropertyName("b")] public BasementRecord? BasementRecord;

    public override string GetEvent() => "s4.2";
}

/// <summary>The same after the two copies were compared: the number of changes stays.</summary>
public sealed class CSUpdateValidatedBasementData(BasementRecord basement) : RCSMessage
{
    /// <summary>
    /// Same key and same type as in CSUpdateBasementData. The event, c4.12 instead of c4.1, is what
    /// keeps the number of changes as it is, so the two classes are not interchangeable.
    /// </summary>
    [JsonPropertyName("b")] public BasementRecord BasementRecord = basement;

    public override string GetEvent() => "c4.12";
}

public sealed class SCUpdateValidatedBasementData : SCMessage
{
    [JsonPropertyName("c")] public int Code;

    public override string GetEvent() => "s4.12";
}

public sealed class CSAddStaff(StaffRecord? staff) : CSMessage
{
    [JsonPropertyName("s")] public StaffRecord? StaffRecord = staff;

    public override string GetEvent() => "c5.1";
}

public sealed class CSUpdateStaff : CSMessage
{
    /// <summary>
    /// Has to be set by the caller, as there is no constructor argument here, unlike in CSAddStaff;
    /// otherwise it is null.
    /// </summary>
    [JsonPropertyName("s")] public StaffRecord? StaffRecord;

    public override string GetEvent() => "c5.2";
}

public sealed class CSRemoveStaff(int id) : CSMessage
{
    [JsonPropertyName("i")] public int ID = id;

    public override string GetEvent() => "c5.3";
}

public sealed class CSUpdateListDeployment(List<DeploymentRecord> deployments) : CSMessage
{
    /// <summary>
    /// Holds the caller's list, not a copy: entries added or removed before the message is
    /// serialized go along with it.
    /// </summary>
    [JsonPropertyName("d")] public List<DeploymentRecord> DeploymentRecords = deployments;

    public override string GetEvent() => "c5.4";
}

public sealed class CSUpdateDeployment(DeploymentRecord? deployment) : CSMessage
{
    [JsonPropertyName("d")] public DeploymentRecord? DeploymentRecord = deployment;

    public override string GetEvent() => "c5.5";
}

public sealed class CSRemoveDeployment(int id) : CSMessage
{
    /// <summary>
    /// The key "d" holds a bare id here but a whole record in CSUpdateDeployment. The event name
    /// decides how it is read, so keep key and event together when copying a class.
    /// </summary>
    [JsonPropertyName("d")] public int DeploymentID = id;

    public override string GetEvent() => "c5.6";
}

/// <summary>All but the list.</summary>
public sealed class CSUpdateBarrackNoDeployment(BarrackRecord barrack) : CSMessage
{
    /// <summary>
    /// The numbers are copied while the message is built, so later changes to the barrack do not
    /// reach a message that still waits to be sent. A new field of the barrack has to be added here
    /// by hand. System.Text.Json writes get-only properties by default.
    /// </summary>
    [JsonPropertyName("i")] public int ID { get; } = barrack.ID;

    [JsonPropertyName("r")] public int Rank { get; } = barrack.Rank;

    /// <summary>
    /// Numbered because LastTimeGenDeployment would want the same letter: two equal keys in one
    /// type make System.Text.Json throw.
    /// </summary>
    [JsonPropertyName("l1")] public int Level { get; } = barrack.Level;

    [JsonPropertyName("s")] public long StartExpandTime { get; } = barrack.StartExpandTime;

    [JsonPropertyName("l2")] public long LastTimeGenDeployment { get; } = barrack.LastTimeGenDeployment;

    [JsonPropertyName("d2")] public int DeploymentTimesLeft { get; } = barrack.DeploymentTimesLeft;

    [JsonPropertyName("t")] public int TimesCanBuyLeft { get; } = barrack.TimesCanBuyLeft;

    [JsonPropertyName("a")] public int AdWatched { get; } = barrack.AdWatched;

    public override string GetEvent() => "c5.7";
}

public sealed class CSCreateFactorySupplementItem(SupplementItemRecord? item) : CSMessage
{
    /// <summary>
    /// CSCreateServiceSupplementItem has the same body. Only the event, c5.8 here and c5.14 there,
    /// tells a factory's item from a service center's.
    /// </summary>
    [JsonPropertyName("s")] public SupplementItemRecord? SupplementItemData = item;

    public override string GetEvent() => "c5.8";
}

public sealed class CSUpdateFactorySupplementItem(SupplementItemRecord? item) : CSMessage
{
    [JsonPropertyName("s")] public SupplementItemRecord? SupplementItemData = item;

    public override string GetEvent() => "c5.9";
}

/// <summary>All but the list.</summary>
public sealed class CSUpdateFactoryNoSupplement(FactoryRecord factory) : CSMessage
{
    [JsonPropertyName("i")] public int ID { get; } = factory.ID;

    [JsonPropertyName("r")] public int Rank { get; } = factory.Rank;

    /// <summary>
    /// The key is "l1" here and for the barrack, but "l" for the tech lab and the service center,
    /// so the building messages can't share one body type.
    /// </summary>
    [JsonPropertyName("l1")] public int Level { get; } = factory.Level;

    [JsonPropertyName("l2")] public long LastTimeUpdateClaim { get; } = factory.LastTimeUpdateClaim;

    [JsonPropertyName("s")] public long StartExpandTime { get; } = factory.StartExpandTime;

    public override string GetEvent() => "c5.10";
}

public sealed class CSCreateCraftItem(CraftItemRecord? item) : CSMessage
{
    [JsonPropertyName("c")] public CraftItemRecord? CraftItemNodeData = item;

    public override string GetEvent() => "c5.11";
}

public sealed class CSUpdateCraftItem(CraftItemRecord? item) : CSMessage
{
    [JsonPropertyName("c")] public CraftItemRecord? CraftItemNodeData = item;

    public override string GetEvent() => "c5.12";
}

/// <summary>All but the list.</summary>
public sealed class CSUpdateTechLabNoCraft(TechLabRecord lab) : CSMessage
{
    [JsonPropertyName("i")] public int ID { get; } = lab.ID;

    [JsonPropertyName("r")] public int Rank { get; } = lab.Rank;

    [JsonPropertyName("l")] public int Level { get; } = lab.Level;

    [JsonPropertyName("s")] public long StartExpandTime { get; } = lab.StartExpandTime;

    /// <summary>
    /// Belongs to the lab itself and not to a craft item, so CSUpdateCraftItem does not bring it
    /// along.
    /// </summary>
    [JsonPropertyName("n")] public short NotifyTabs { get; } = lab.NotifyTabs;

    public override string GetEvent() => "c5.13";
}

public sealed class CSCreateServiceSupplementItem(SupplementItemRecord? item) : CSMessage
{
    [JsonPropertyName("s")] public SupplementItemRecord? SupplementItemData = item;

    public override string GetEvent() => "c5.14";
}

public sealed class CSUpdateServiceSupplementItem(SupplementItemRecord? item) : CSMessage
{
    [JsonPropertyName("s")] public SupplementItemRecord? SupplementItemData = item;

    public override string GetEvent() => "c5.15";
}

/// <summary>All but the list.</summary>
public sealed class CSUpdateServiceCenterNoSupplement(ServiceCenterRecord center) : CSMessage
{
    [JsonPropertyName("i")] public int ID { get; } = center.ID;

    [JsonPropertyName("r")] public int Rank { get; } = center.Rank;

    [JsonPropertyName("l")] public int Level { get; } = center.Level;

    [JsonPropertyName("s")] public long StartExpandTime { get; } = center.StartExpandTime;

    public override string GetEvent() => "c5.16";
}

public sealed class CSAddMedicalRecordToMedicalBay(MedicalRecord? medicalRecord) : CSMessage
{
    [JsonPropertyName("m")] public MedicalRecord? MedicalRecord = medicalRecord;

    public override string GetEvent() => "c5.17";
}

public sealed class CSRemoveMedicalRecordFromMedicalBay(int id) : CSMessage
{
    /// <summary>
    /// An id is enough to remove; under the same key CSAddMedicalRecordToMedicalBay sends the
    /// record itself.
    /// </summary>
    [JsonPropertyName("m")] public int MedicalRecordID = id;

    public override string GetEvent() => "c5.18";
}

/// <summary>All but the list.</summary>
public sealed class CSUpdateMedicalBayRecordNoList(MedicalBayRecord bay) : CSMessage
{
    /// <summary>
    /// Unlike the other buildings, which use "i", the bay sends its id as "i1".
    /// </summary>
    [JsonPropertyName("i1")] public int ID { get; } = bay.ID;

    [JsonPropertyName("l")] public long LastTimeCalIllnessStaff { get; } = bay.LastTimeCalIllnessStaff;

    public override string GetEvent() => "c5.19";
}
