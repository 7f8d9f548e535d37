using System.ComponentModel;

namespace Drellix.Game.PlayerData;

/// <summary>The buildings of the home base. Those without a row in the table of facilities have their name here.</summary>
public enum FacilityType
{
    [Description("waiting_room")] WaitingRoom = -1,
    Barrack = 0,
    TechLab = 1,
    Factory = 2,
    ServiceCenter = 3,
    [Description("medical_bay")] MedicalBay = 4,
    [Description("command_center")] CommandCenter = 5,
}

public static class FacilityTypeExtensions
{
    /// <summary>People work there. They give it its level, and it has ranks.</summary>
    public static bool IsWorkplace(this FacilityType type) => type is >= FacilityType.Barrack and <= FacilityType.ServiceCenter;
}
