namespace Drellix.Game.Net.Session;

/// <summary>How the game reaches its server.</summary>
public interface IServerLine
{
    /// <summary>Whether anybody answers there.</summary>
    Task<bool> IsAnswered(CancellationToken token);

    ZChannel MakeChannel();
}
