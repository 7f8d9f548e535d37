namespace Drellix.Rascal.Promises;

/// <summary>Nobody plays on unknowing when the server hears only his other device.</summary>
sealed class ToldWhenSentAway : APromise
{
    public override string? Ask(Career career) => career.IsLeftUntold ? "the player does not hear that he plays elsewhere" : null;
}
