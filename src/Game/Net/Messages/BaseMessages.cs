using System.Text.Json.Serialization;

namespace Drellix.Game.Net.Messages;

// Parts of the home base for the server's copy.

public sealed class CSUpdateBasementData(BasementRecord basement) : CSMessage
{
    [JsonPropertyName("b")] public BasementRecord BasementRecord = basement;

    public override string GetEvent() => "c4.1";
}

/// <summary>The same after the two copies were compared: the number of changes stays.</summary>
public sealed class CSUpdateValidatedBasementData(BasementRecord basement) : CSMessage
{
    [JsonPropertyName("b")] public BasementRecord BasementRecord = basement;

    public override string GetEvent() => "c4.12";
}

/// <summary>Until when illness was rolled.</summary>
public sealed class CSUpdateMedicalBayRecordNoList(MedicalBayRecord bay) : CSMessage
{
    public int ID = bay.ID;
    public long LastTimeCalIllnessStaff = bay.LastTimeCalIllnessStaff;

    public override string GetEvent() => "c5.19";
}
