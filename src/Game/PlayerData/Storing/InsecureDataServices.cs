namespace Drellix.Game.PlayerData.Storing;

/// <summary>Small flags and counters in the plain preferences.</summary>
[Coming]
public static class InsecureDataServices
{
    public static void Save()
    {
    }
}
