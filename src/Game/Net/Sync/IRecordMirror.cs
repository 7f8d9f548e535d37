namespace Drellix.Game.Net.Sync;

/// <summary>Where changes of the saved records leave for the game server.</summary>
public interface IRecordMirror
{
    /// <summary>Counts the change, so that the newer copy can be told; the message only leaves while there is a connection.</summary>
    void SendSeqMess(CSMessage request, bool important = false);

    /// <summary>For what is no deed of the player, but the server acts on it.</summary>
    void SendUncounted(CSMessage request);
}
