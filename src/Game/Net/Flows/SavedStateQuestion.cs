namespace Drellix.Game.Net.Flows;

/// <summary>Lets the player decide what becomes of the saved state. The game stands still until then.</summary>
public sealed class SavedStateQuestion(World world, IScreenManager screens)
{
    /// <param name="message">A term. It may name the player's folder.</param>
    /// <param name="no">None when there is only one way.</param>
    public async Task<bool> Ask(string message, string yes, string? no = null)
    {
        bool? answer = null;
        var model = new SavedStateModel
        {
            title = world.Texts["notice"],
            content = world.Texts.Format(message, world.Folder.Path),
            yes = world.Texts[yes],
            no = no is null ? "" : world.Texts[no],
            callback = isYes => answer = isYes,
        };
        await screens.KeepOpen(() => screens.OpenScreen<SavedStatePresenter, SavedStateModel>(model), () => answer is not null, world.LifeToken);
        return answer!.Value;
    }
}
