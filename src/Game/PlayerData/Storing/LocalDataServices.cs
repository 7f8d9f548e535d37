namespace Drellix.Game.PlayerData.Storing;

[Coming]
public sealed class LocalDataServices : ILocalDataServices
{
    public void StoreAllToLocal()
    {
    }
}
