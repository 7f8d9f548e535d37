namespace Drellix.Game.PlayerData;

/// <summary>The buildings of the home base.</summary>
public enum FacilityType
{
    WaitingRoom = -1,
    Barrack = 0,
    TechLab = 1,
    Factory = 2,
    ServiceCenter = 3,
    MedicalBay = 4,
    CommandCenter = 5,
}
