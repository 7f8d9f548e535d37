namespace Drellix.Game.Battle.Units;

/// <summary>Changes a script that runs. What happens to a boss calls it.</summary>
public interface IDoUpdateJob
{
    void DoUpdateJob();
}
