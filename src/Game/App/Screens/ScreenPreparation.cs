namespace Drellix.Game.App.Screens;

/// <summary>Prepares screens while the player looks around, so that each of them then opens at once.</summary>
public static class ScreenPreparation
{
    /// <summary>Seconds: until the picture stands still, since a screen may cost a frame or two; and before each screen.</summary>
    const float Settling = 0.5f, Interval = 0.2f;

    /// <param name="screens">Calls of <see cref="IScreenManager.PrepareScreen"/>, the likeliest first.</param>
    public static async Task InTurn(CancellationToken token, params Func<Task>[] screens)
    {
        await Delay.RealSeconds(Settling, token);
        foreach (var prepare in screens)
        {
            await Delay.RealSeconds(Interval, token);
            await prepare();
        }
    }
}
