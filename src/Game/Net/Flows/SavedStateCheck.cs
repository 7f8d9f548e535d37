namespace Drellix.Game.Net.Flows;

/// <summary>Before the game starts: says what is wrong with the saved state, and lets the player choose.</summary>
public sealed class SavedStateCheck(World world, ILocalDataServices store, SavedStateQuestion question)
{
    /// <summary>Ends when the game may start; never, when the player leaves instead.</summary>
    public async Task Run()
    {
        switch (store.Fault)
        {
            case SavedStateFault.Damaged:
                if (!await question.Ask("save_damaged", "start_anew", "quit")) await Leave();
                store.StartAnew();
                break;
            case SavedStateFault.Locked or SavedStateFault.Forbidden:
                await question.Ask(store.Fault == SavedStateFault.Locked ? "save_locked" : "save_forbidden", "quit");
                await Leave();
                break;
        }
        while (!store.CanSave() && await question.Ask("save_impossible", "try_again", "play_anyway"))
        {
        }
    }

    Task Leave()
    {
        world.Quit();
        return new TaskCompletionSource().Task;
    }
}
