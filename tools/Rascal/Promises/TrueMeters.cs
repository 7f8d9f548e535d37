using Drellix.Game.App.Services;
using Drellix.Game.UI.Shared;

namespace Drellix.Rascal.Promises;

/// <summary>The bars at the top show the coins and the cash that the player has, as soon as they have counted.</summary>
sealed class TrueMeters : APromise
{
    /// <summary>Seconds in which a bar counts, and from one look to the next.</summary>
    const float Longest = 2, Pause = 0.2f;

    public override string? Ask(Career career)
    {
        var device = career.Device;
        if (!IsSeen(device)) return null;
        string? wrong = null;
        for (float seconds = 0; seconds < Longest && IsSeen(device); seconds += Pause)
        {
            if ((wrong = FindWrong(device)) is null) return null;
            device.Look(Pause);
        }
        return IsSeen(device) ? wrong : null;
    }

    /// <summary>Below a question the game stands still, and home may open anew after it.</summary>
    static bool IsSeen(Device device) => device is { IsAtHome: true, IsHeldUp: false };

    static string? FindWrong(Device device)
    {
        foreach (var bar in device.World.Scenes.FindAll<CurrencyBar>())
        {
            if (!bar.Object.IsActive) continue;
            string? wrong = Compare(bar.TransformBtnGold, device.Player.GetCoin()) ?? Compare(bar.TransformBtnCash, device.Player.GetCash());
            if (wrong is not null) return $"{bar.Object.Path} {wrong}";
        }
        return null;
    }

    static string? Compare(Transform button, int amount)
    {
        string[] texts = [.. button.Object.GetAllBelow<TextWidget>().Select(static text => FiguresOf(text.Text))];
        return texts.Contains(FiguresOf(UIServices.ConvertCurrency(amount, false))) ? null : $"shows {string.Join(' ', texts)} for {amount}";
    }

    /// <summary>Languages have their own commas.</summary>
    static string FiguresOf(string? text) => string.Concat((text ?? "").Where(char.IsAsciiLetterOrDigit));
}
