namespace Drellix.Rascal.Mischief;

/// <summary>Gets something that only he can get, and only now, in whatever weather.</summary>
sealed class DoSomething : AServerMischief
{
    /// <summary>Above the numbers of all gifts and products.</summary>
    const int Marks = 2_000_000;

    public override int Share => 10;

    protected override string Do(Career career, RealmLine line, Random chance)
    {
        // Nothing can be done below such a question.
        if (career.Device.IsHeldUp) return "not now";
        int mark = Marks + career.Step;
        career.Device.Player.AddResource(new ResourceRecord(Accord.MarkedMetal, mark, 1), "rascal");
        return $"which has the number {mark}";
    }
}
