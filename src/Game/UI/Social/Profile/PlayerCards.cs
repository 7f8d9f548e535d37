namespace Drellix.Game.UI.Social;

/// <summary>Opens the cards of other players, who are known to the server alone.</summary>
public sealed class PlayerCards(IScreenManager screens, UserRecordManager player)
{
    public void Inspect(int code, ServerRequests requests) => requests.Ask<SCGetOtherPlayerInfo>(new CSGetOtherPlayerInfo(code), reply =>
    {
        if (reply.data is { } info) screens.OpenScreen<PlayerInfoEditorPresenter, PlayerInfoModel>(ModelOf(info));
        else ToastManager.Warn(ScriptLocalization.server_error);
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
