namespace Drellix.Game.Battle.Bosses;

/// <summary>One wave on the places of an area, whose bombs wait for the last one.</summary>
public sealed class SingleAreaBombRaidAction : ASingleAreaBombRaid
{
    [Setting("Seconds from the last bomb to the first blast.")] float _delayAfterRaid = 4;
    [Setting("The script goes on before the blasts.")] bool _endFirst;

    protected override IEnumerator<Wait> Work()
    {
        yield return Wait.For(Lay());
        if (_endFirst)
        {
            SetOffLater(_dropMissileArea, _delayAfterRaid);
            yield break;
        }
        yield return Wait.StepSeconds(_delayAfterRaid);
        yield return Wait.For(StartRoutine(SetOff()));
    }
}
