namespace Drellix.Rascal.Mischief;

/// <summary>The connection ends without a word, once or several times in a row.</summary>
sealed class DropTheLine : AServerMischief
{
    public override int Share => 4;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        int times = chance.Next(1, 4);
        for (int i = 0; i < times; i++)
        {
            line.Drop();
            career.Device.Frames(chance.Next(1, 200));
        }
        return $"{times} times";
    }
}
