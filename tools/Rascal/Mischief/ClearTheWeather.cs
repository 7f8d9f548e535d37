namespace Drellix.Rascal.Mischief;

/// <summary>The line is good again, and the player gives the server time. Now all has to hold that was promised for such days.</summary>
sealed class ClearTheWeather : AServerMischief
{
    public override int Share => 8;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        line.Weather.Clear();
        Accord.Seek(career);
        return $"for {line.FineFor:0} seconds";
    }
}
