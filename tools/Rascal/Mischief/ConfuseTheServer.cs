namespace Drellix.Rascal.Mischief;

/// <summary>Some of its words get lost, or it says everything twice.</summary>
sealed class ConfuseTheServer : AServerMischief
{
    protected override string Do(Career career, RealmLine line, Random chance)
    {
        line.Weather.Echoes = chance.Next(2) == 0;
        line.Weather.LosesOneOf = line.Weather.Echoes ? 0 : chance.Next(2, 8);
        return line.Weather.Echoes ? "says everything twice" : $"one word of {line.Weather.LosesOneOf} gets lost";
    }
}
