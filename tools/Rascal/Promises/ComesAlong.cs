namespace Drellix.Rascal.Promises;

/// <summary>What the player got on one of his devices is there on the next, as soon as that has talked to the server.</summary>
sealed class ComesAlong : APromise
{
    public override string? Ask(Career career)
    {
        if (career.Luggage is not { } number || !Accord.IsDue(career) || !Accord.IsReached(career)) return null;
        career.Luggage = null;
        return career.Device.Player.GetResourceWithType(Accord.MarkedMetal, number) == 1 ? null : "what came last on the other device is missing here";
    }
}
