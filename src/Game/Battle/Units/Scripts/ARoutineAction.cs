namespace Drellix.Game.Battle.Units;

/// <summary>
/// Does one thing after the other, with waits in between, and ends after the last one. Its stop condition cuts it short; what it has
/// changed until then is undone in <see cref="ABaseAction.OnStopped"/>.
/// </summary>
public abstract class ARoutineAction : AConditionalAction
{
    public override void Execute()
    {
        base.Execute();
        StartRoutine(WorkAndEnd());
    }

    protected abstract IEnumerator<Wait> Work();

    /// <summary>Beside the routine, for what turns or moves all the time.</summary>
    protected override void Step()
    {
        if (IsStopped) End();
    }

    IEnumerator<Wait> WorkAndEnd()
    {
        for (var work = Work(); work.MoveNext();) yield return work.Current;
        End();
    }
}
