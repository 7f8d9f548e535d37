using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Orders.Events;

/// <summary>He copies the saved state to a device that has never had the game.</summary>
sealed class BringState : AnEvent
{
    public override bool IsPossible(Household house, Device device) => device != house.A && Household.IsUnused(device);

    public override void Do(Household house, Device device)
    {
        if (house.A.IsOn) house.A.Get<LocalDataServices>().Flush();
        foreach (string file in Directory.GetFiles(device.Folder)) File.Delete(file);
        SavedFiles.Copy(house.A.Folder, device.Folder);
    }
}
