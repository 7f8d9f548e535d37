namespace Drellix.Rascal.Mischief;

/// <summary>It hears everything and says nothing.</summary>
sealed class MuteTheServer : AServerMischief
{
    protected override string Do(Career career, RealmLine line, Random chance)
    {
        line.Weather.IsMute = true;
        return "until it finds its tongue";
    }
}
