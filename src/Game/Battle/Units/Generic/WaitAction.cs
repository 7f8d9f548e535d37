/*
 * Reads its time at Execute and ends that many seconds later.
 */
namespace Drellix.Game.Battle.Units;

public sealed class WaitAction : ANormalAction
{
    [Setting("Seconds.")] public float timeToWait = 5;

    public override void Execute()
    {
        base.Execute();
        After(timeToWait, End);
    }
}
