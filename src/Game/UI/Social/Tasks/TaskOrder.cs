using TaskStatus = Drellix.Game.PlayerData.Records.TaskStatus;

namespace Drellix.Game.UI.Social;

/// <summary>Sorts a list of tasks: what can be claimed comes first, the latest on top, and what was claimed comes last.</summary>
public static class TaskOrder
{
    /// <param name="id">Row of the table, whose order all others keep.</param>
    public static int Of(TaskStatus status, int id) => status switch { TaskStatus.Complete => -1 - id, TaskStatus.Received => 1, _ => 0 };
}
