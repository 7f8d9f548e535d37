namespace Drellix.Game.Battle.Units;

// Which of the phases runs. A boss leads its parts from one to the next: they begin none by themselves.

public partial class ActsControl
{
    int _phaseIndex;

    /// <summary>Somebody else runs its phases, as a boss does with its parts.</summary>
    bool _isLed;

    /// <summary>The action of the phase that runs now, or ran last.</summary>
    public int LoopActionIndex => Phase.CurrentSequenceIndex;

    MasterAction Phase => loopingActions[_phaseIndex];

    /// <summary>The phase that runs now begins anew when it is asked for. Before the script begins it is only chosen.</summary>
    public void ChangeLoopingPhase(int phaseIndex) => ChangePhase(phaseIndex, isRun: _hasBegun);

    /// <summary>For parts of a boss, which nobody else starts: runs a phase, from its beginning.</summary>
    public void RunFragmentLoopingPhase(int phaseIndex)
    {
        if (IsEnded) return;
        _startEnded = true;
        _isLed = true;
        ChangePhase(phaseIndex, isRun: true);
    }

    public void StopFragmentLoopingPhase()
    {
        _isLed = false;
        if (!IsEnded && _startEnded) Phase.Dispose();
    }

    /// <summary>Whatever phases of a boss's part still run.</summary>
    public void SetEndAllFragmentActions()
    {
        _isLed = false;
        foreach (var phase in loopingActions) phase.Dispose();
    }

    /// <summary>Jumps to an action of the phase.</summary>
    public void ForceRunLoopActionAtIndex(int index)
    {
        if (IsInPhase && !_pause) Phase.ForceRunAction(index);
    }

    void ChangePhase(int phaseIndex, bool isRun)
    {
        if (phaseIndex < 0 || phaseIndex >= loopingActions.Length) return;
        Phase.Dispose();
        _phaseIndex = phaseIndex;
        if (isRun) Run(Phase);
    }
}
