namespace Drellix.Game.Net.Flows;

/// <summary>Lets the player decide what becomes of the saved state. The game stands still until then.</summary>
public sealed class SavedStateQuestion(World world, IScreenManager screens)
{
    /// <summary>Seconds until a scene that follows may show it.</summary>
    const float Pause = 0.5f;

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
        while (true)
        {
            var window = await screens.OpenScreen<SavedStatePresenter, SavedStateModel>(model);
            // It closes after it has told the answer. Before that it may end with its scene, and one that is being left opens none.
            if (window is null) await Delay.RealSeconds(Pause, world.LifeToken);
            else await Delay.Until(() => answer is not null || screens.GetPresenterByType<SavedStatePresenter>() != window, token: world.LifeToken);
            if (answer is { } given) return given;
        }
    }
}
