namespace Drellix.Game.UI.Battle;

/// <summary>What follows the loss of the squad: each vehicle comes back once at most.</summary>
static class Revival
{
    /// <summary>Seconds from the loss to the offer.</summary>
    const float Delay = 1.5f;

    public static async Task Offer(IScreenManager screenManager)
    {
        await Engine.Timing.Delay.Seconds(Delay);
        // Its view may take a moment to load, in which the last enemy can still fall to what the squad has left behind.
        if (await screenManager.GetScreen<UIPopupRevivePresenter>() is not { } offer || LevelManager.Instance.IsOver) return;
        if (offer.GetNextSelected < 0) LevelManager.Instance.State = LevelState.Defeat;
        else await screenManager.OpenScreen<UIPopupRevivePresenter>();
    }
}
