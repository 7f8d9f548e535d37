namespace Drellix.Game.Battle.Units;

/// <summary>The answer comes once, some time after the first question.</summary>
public sealed class EndAfterSecondCondition : ACondition
{
    [Setting("Seconds.")] float _time = 1;

    long _askedAt = -1;

    public override bool IsFilled()
    {
        if (_askedAt < 0) _askedAt = World.Time.Step;
        if (World.Time.Step - _askedAt < GameTime.StepsIn(_time)) return false;
        ClearData();
        return true;
    }

    public override void ClearData() => _askedAt = -1;
}
