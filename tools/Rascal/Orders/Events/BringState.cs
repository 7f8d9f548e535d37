using Drellix.Game.PlayerData.Storing;

namespace Drellix.Rascal.Orders.Events;

/// <summary>He copies the saved state to a device that has never had the game.</summary>
sealed class BringState : AnEvent
{
    /// <summary>Not before the server knows all of it: else both copies count as gone on, and he is asked although they are the same.</summary>
    public override bool IsPossible(Household house, Device device) =>
        device != house.A && Household.IsUnused(device) && Copies.ReadDisk(house.A).Player.Other.Sequence <= house.Player.Copy.Sequence;

    public override void Do(Household house, Device device)
    {
        if (house.A.IsOn) house.A.Get<LocalDataServices>().Flush();
        foreach (string file in Directory.GetFiles(device.Folder)) File.Delete(file);
        SavedFiles.Copy(house.A.Folder, device.Folder);
    }
}
