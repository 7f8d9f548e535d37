namespace Drellix.Game.UI.Social;

/// <summary>Opens the cards of other players, who are known to the server alone.</summary>
public sealed class PlayerCards(IScreenManager screens, UserRecordManager player)
{
    public void Inspect(int code, ServerRequests requests) => requests.Ask<SCGetOtherPlayerInfo>(new CSGetOtherPlayerInfo(code), reply =>
    {
        if (reply.data is not { } info)
        {
            ToastManager.Warn(ScriptLocalization.server_error);
            return;
        }
        // The player's own may still lie open below a ranking, and would show the other one there.
        screens.CloseScreen<PlayerInfoEditorPresenter>();
        screens.OpenScreen<PlayerInfoEditorPresenter, PlayerInfoModel>(ModelOf(info));
    });

    PlayerInfoModel ModelOf(NWOtherPlayerInfo info) => new()
    {
        Name = info.Name ?? "",
        Code = info.Code,
        CountryCode = info.CountryCode,
        AvatarID = info.AvatarID,
        AvatarURL = info.AvatarFBURL,
        AccountLevel = player.GetOtherPlayerLevelByStar(info.LevelStars),
        LevelStars = info.LevelStars,
        AchievementPoints = info.AchievementPoints,
        Power = info.Power,
        VipPoint = info.VipPoint,
        Slots = [.. (info.Slots ?? []).Select(slot => slot.ToLocal())],
    };
}
