namespace Drellix.Rascal.Mischief;

/// <summary>The server is set up anew and knows nobody.</summary>
sealed class LoseAllPlayers : AServerMischief
{
    public override int Share => 1;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        career.TrustDevice();
        career.Realm.ForgetPlayers();
        line.Drop();
        return "";
    }
}
