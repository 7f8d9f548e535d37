namespace Drellix.Rascal.Mischief;

/// <summary>It forgets who talks to it, and after a crash also what it had not written down.</summary>
sealed class RestartTheServer : AServerMischief
{
    public override int Share => 4;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        bool crashes = chance.Next(2) == 0;
        if (crashes) career.TrustDevice();
        if (crashes) career.Realm.Crash();
        else career.Realm.ForgetSessions();
        career.DropLines();
        return crashes ? "with an older copy" : "with all records";
    }
}
