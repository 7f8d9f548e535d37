namespace Drellix.Game.PlayerData.Storing;

/// <summary>The saved records by key.</summary>
[Coming]
public interface ILocalDataServices
{
    /// <summary>Writes every registered record and saves the file.</summary>
    void StoreAllToLocal();
}
