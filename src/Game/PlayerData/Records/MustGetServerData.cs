namespace Drellix.Game.PlayerData.Records;

/// <summary>Values that come only from the game server.</summary>
public sealed class MustGetServerData : IData
{
    [Lenient] public int VIPPoint { get; set; }

    public void Init() => VIPPoint = 0;

    public void Validate() => VIPPoint = DataServices.Check(VIPPoint);
}
