namespace Drellix.Game.Net.Flows;

/// <summary>Lets the player decide what becomes of the saved state. The game stands still until then.</summary>
public sealed class SavedStateQuestion(World world, IScreenManager screens)
{
    /// <param name="message">A term. It may name the player's folder.</param>
    /// <param name="no">None when there is only one way.</param>
    public async Task<bool> Ask(string message, string yes, string? no = null)
    {
        // The window closes after it has told the answer, and may have to open again.
        var answer = new TaskCompletionSource<bool>(TaskCreationOptions.RunContinuationsAsynchronously);
        await screens.OpenScreen<SavedStatePresenter, SavedStateModel>(new()
        {
            title = world.Texts["notice"],
            content = world.Texts.Format(message, world.Folder.Path),
            yes = world.Texts[yes],
            no = no is null ? "" : world.Texts[no],
            callback = answer.SetResult,
        });
        return await answer.Task;
    }
}
