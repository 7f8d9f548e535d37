namespace Drellix.Rascal.Mischief;

/// <summary>Everybody wants something from him at once: his mailbox, his gifts and the requests of strangers fill up.</summary>
sealed class BePopular : AServerMischief
{
    const int People = 60;

    /// <summary>Above the numbers of single gifts, with room for all of one step.</summary>
    const int Marks = 10_000, MarksOfStep = 2 * People;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        int mark = Marks + career.Step * MarksOfStep;
        for (int who = 0; who < People; who++)
        {
            career.Realm.SendMail(Accord.MarkedGift(mark++));
            career.Realm.Give(Accord.MarkedGift(mark++));
            career.Realm.SeekFriendship(who);
        }
        return $"with {People} people";
    }
}
