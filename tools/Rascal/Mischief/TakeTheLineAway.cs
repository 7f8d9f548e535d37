namespace Drellix.Rascal.Mischief;

/// <summary>Nobody reaches the server any more.</summary>
sealed class TakeTheLineAway : AServerMischief
{
    protected override string Do(Career career, RealmLine line, Random chance)
    {
        line.Weather.IsDown = true;
        return "until it comes back";
    }
}
