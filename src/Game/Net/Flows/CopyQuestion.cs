namespace Drellix.Game.Net.Flows;

/// <summary>Lets the player choose with which of two copies of himself he goes on. The game stands still until then.</summary>
public sealed class CopyQuestion(World world, IScreenManager screens)
{
    /// <param name="copy">The server's.</param>
    public async Task<bool> IsServerChosen(NetworkUserRecord copy)
    {
        bool? answer = null;
        var model = new SelectDataCWModel { title = world.Texts["two_copies"], NwRecord = copy, callback = isServer => answer = isServer };
        await screens.KeepOpen(() => screens.OpenScreen<PopUpSelectDataPresenter, SelectDataCWModel>(model), () => answer is not null, world.LifeToken);
        return answer!.Value;
    }
}
