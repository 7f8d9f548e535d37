namespace Drellix.Game.Battle.Bosses;

/// <summary>A long carpet: its first bombs go off while the last ones are still being laid.</summary>
public sealed class SingleAreaBombRaidActionAsync : ASingleAreaBombRaid
{
    [Setting("Seconds from the first bomb to the first blast.")] float _delayAfterRaid = 4;
    [Setting("They go off as they were laid; else in any order.")] bool _sequenceExplode;

    bool _isLaying;

    protected override bool IsLaying => _isLaying;

    protected override bool IsInOrder => _sequenceExplode;

    protected override IEnumerator<Wait> Work()
    {
        StartRoutine(LayCarpet());
        yield return Wait.StepSeconds(_delayAfterRaid);
        yield return Wait.For(StartRoutine(SetOff()));
    }

    IEnumerator<Wait> LayCarpet()
    {
        _isLaying = true;
        yield return Wait.For(Lay());
        _isLaying = false;
    }
}
