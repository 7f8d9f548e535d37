/*
 * Taps one of the home screen's buttons for chat, friends, mail, ranking or the player's profile.
 */
using Drellix.Game.UI.Home;

namespace Drellix.Rascal.Mischief;

/// <summary>Opens what needs the server.</summary>
sealed class GoToTown : AMischief
{
    public override int Share => 25;

    /// <summary>
    /// Needs a line to the server, and the home screen itself on top, as its buttons are tapped
    /// directly.
    /// </summary>
    public override bool IsPossible(Career career) =>
        career.Line is not null && career.Device is { IsAtHome: true, Screens.CurrentScreen: HomeScreenPresenter };

    public override string Do(Career career, Random chance)
    {
        if (career.Device.World.Scenes.FindFirst<HomePanelView>() is not { } home) return "home is not there yet";
        // Friends and mail stand twice, so each gets two of seven draws.
        Button?[] ways = [home.ChatBtn, home.FriendBtn, home.FriendBtn, home.MailBoxBtn, home.MailBoxBtn, home.BtnRanking, home.PlayerInfo.PlayerInfoBtn];
        if (ways[chance.Next(ways.Length)] is not { Object.IsActive: true } way) return "it is closed";
        career.Device.Fingers.Tap(way);
        return Fingers.NameOf(way);
    }
}
