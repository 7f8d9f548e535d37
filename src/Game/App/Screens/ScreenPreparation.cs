namespace Drellix.Game.App.Screens;

/// <summary>Prepares screens while the player looks around, so that each of them then opens at once.</summary>
public static class ScreenPreparation
{
    /// <summary>Seconds between two screens.</summary>
    const float Interval = 0.2f;

    /// <param name="screens">Calls of <see cref="IScreenManager.PrepareScreen"/>, the likeliest first.</param>
    public static async Task InTurn(CancellationToken token, params Func<Task>[] screens)
    {
        foreach (var prepare in screens)
        {
            await Delay.RealSeconds(Interval, token);
            await prepare();
        }
    }
}
