namespace Drellix.Game.Definitions.Tasks;

/// <summary>What all tasks and achievements have.</summary>
public abstract class TaskRecord
{
    public int ID { get; init; }
    public TaskType TaskType { get; init; }

    /// <summary>Others gain no progress.</summary>
    public bool Available { get; init; }
}

/// <summary>A task of a day, a week or a battle pass.</summary>
public sealed class PlayerTaskRecord : TaskRecord
{
    /// <summary>A format for the numbers that follow.</summary>
    [Term]
    public string Name { get; init; }

    /// <summary>For tasks to win with one class of vehicles, the first is the level to win.</summary>
    public int[] NameParams { get; init; }

    public int MaxProgress { get; init; }
    [NotNegative] public ResourceRecord[] Rewards { get; init; }
}
