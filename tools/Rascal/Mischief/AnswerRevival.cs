using Drellix.Game.UI.Battle;

namespace Drellix.Rascal.Mischief;

/// <summary>The squad is lost: brings a vehicle back with cash or an ad, gives up, or lets the time pass.</summary>
sealed class AnswerRevival : AMischief
{
    /// <summary>Frames of an ad and what comes after it.</summary>
    const int Ad = 300;

    public override int Share => 300;

    public override bool IsPossible(Career career) => career.Device is { IsInBattle: true, Screens.CurrentScreen: UIPopupRevivePresenter };

    public override string Do(Career career, Random chance)
    {
        var device = career.Device;
        var view = device.Screens.GetPresenterByType<UIPopupRevivePresenter>()!.View;
        device.Frames(chance.Next(60));
        var answer = chance.Next(8) switch
        {
            0 => view.BtnGiveUp,
            < 4 => view.BtnAds,
            _ => view.BtnCash,
        };
        device.Fingers.Tap(answer);
        if (chance.Next(3) == 0)
        {
            device.Frames(chance.Next(3));
            if (device.IsOn) device.Fingers.Tap(chance.Next(2) == 0 ? answer : view.BtnAds);
        }
        if (answer == view.BtnAds) device.Frames(chance.Next(4) == 0 ? chance.Next(Ad) : Ad);
        return Fingers.NameOf(answer);
    }
}
