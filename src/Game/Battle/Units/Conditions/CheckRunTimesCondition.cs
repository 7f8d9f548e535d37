namespace Drellix.Game.Battle.Units;

/// <summary>Something may still happen: each time is counted by a call.</summary>
public sealed class CheckRunTimesCondition : ACondition
{
    [Setting("Times.")] int _maxRunable;

    int _countRun;

    public void IncreaseCountRun() => _countRun++;

    public override bool IsFilled() => _countRun < _maxRunable;
}
