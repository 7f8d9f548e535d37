namespace Drellix.Rascal.Mischief;

/// <summary>Answers come late, some after nobody waits for them.</summary>
sealed class SlowTheLine : AServerMischief
{
    protected override string Do(Career career, RealmLine line, Random chance)
    {
        line.Weather.Delay = chance.Next(5, 400);
        return $"{line.Weather.Delay} frames";
    }
}
