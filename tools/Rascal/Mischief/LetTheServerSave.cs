namespace Drellix.Rascal.Mischief;

/// <summary>What it has now it still has after a crash.</summary>
sealed class LetTheServerSave : AServerMischief
{
    protected override string Do(Career career, RealmLine line, Random chance)
    {
        career.Realm.Keep();
        return "all records";
    }
}
