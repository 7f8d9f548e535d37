namespace Drellix.Game.Battle.Actions;

/// <summary>Changes a script that runs. What happens to a boss calls it.</summary>
public interface IDoUpdateJob
{
    void DoUpdateJob();
}
