namespace Drellix.Game.Net.Flows;

/// <summary>Before the game starts: says what is wrong with the saved state, and lets the player choose.</summary>
public sealed class SavedStateCheck(World world, ILocalDataServices store, IScreenManager screens)
{
    /// <summary>Ends when the game may start; never, when the player leaves instead.</summary>
    public async Task Run()
    {
        switch (store.Fault)
        {
            case SavedStateFault.Damaged:
                if (!await Ask("save_damaged", "start_anew", "quit")) await Leave();
                store.StartAnew();
                break;
            case SavedStateFault.Locked:
                await Ask("save_locked", "quit");
                await Leave();
                break;
        }
        while (!store.CanSave() && await Ask("save_impossible", "try_again", "play_anyway"))
        {
        }
    }

    async Task<bool> Ask(string message, string yes, string? no = null)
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

    Task Leave()
    {
        world.Quit();
        return new TaskCompletionSource().Task;
    }
}
