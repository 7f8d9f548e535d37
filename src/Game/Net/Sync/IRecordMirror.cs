namespace Drellix.Game.Net.Sync;

/// <summary>Where changes of the saved records leave for the game server.</summary>
public interface IRecordMirror
{
    /// <summary>Counts the change, so that the newer copy can be told; the message only leaves while there is a connection.</summary>
    void SendSeqMess(CSMessage request, bool important = false);

    /// <summary>New tasks have come with a new day or week. The server begins them, too, when it hears of that.</summary>
    void SendNewTasks(CSMessage request);
}
