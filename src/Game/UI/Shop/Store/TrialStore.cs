namespace Drellix.Game.UI.Shop;

/// <summary>
/// Counts everything as paid, so that offers can be tried out while the game is made. It opens when the environment asks
/// for it, and never in a published game.
/// </summary>
public sealed class TrialStore : IStore
{
    const string Setting = "DRELLIX_TRIAL_STORE";

    public bool IsOpen => true;

    public static bool IsAllowed(SDataSet tables) => !tables.IsSealed && Environment.GetEnvironmentVariable(Setting) == "1";

    public Task<bool> Buy(Offer offer) => Task.FromResult(true);
}
