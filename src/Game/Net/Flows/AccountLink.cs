namespace Drellix.Game.Net.Flows;

/// <summary>
/// Links the player with an account elsewhere. If that has a player already, the server goes on with him on this connection at once, whether or not
/// its answer comes in time. So it hears of no change until both are sure who plays: it would take that for one of the other player.
/// </summary>
public sealed class AccountLink(SceneDirector sceneDirector, NetworkMessageManager network, RecordExchange records, UserRecordManager player)
{
    /// <summary>The answer did not come.</summary>
    public const int Unanswered = 0;

    /// <summary>Seconds for the answer, and then for a second look.</summary>
    const float Patience = 3, LongPatience = 10;

    /// <returns>The status of the server, or <see cref="Unanswered"/>.</returns>
    public async Task<int> Link(AuthThirdPartyType platform, string id)
    {
        // A login that is under way would tell of the player here.
        await network.WhenInStep();
        if (!network.IsInStep) return Unanswered;
        network.IsInStep = false;
        int status = await Ask(platform, id);
        if (status is SCMessage.Code_Success or SCLinkWithThirdParty.Code_SuccessBindWithExistAccount) player.SetBindThirdParty(platform, id);
        network.LogInAgain();
        return status;
    }

    async Task<int> Ask(AuthThirdPartyType platform, string id)
    {
        var reply = await network.Ask<SCLinkWithThirdParty>(new CSLinkWithThirdParty(platform, id), Patience);
        int status = reply?.CodeStatus ?? Unanswered;
        if (status == SCMessage.Code_Success || SCMessage.IsRefusal(status)) return status;
        if (reply?.NwRecord is { } copy) return GoOnAs(copy, reply.BasementRecord);
        // The copy that the server has tells with whom it goes on.
        var there = await network.Ask<SCGetSelfData>(new CSGetSelfData(), LongPatience);
        if (there is { NwRecord: { Auth.Code: > RecordExchange.Unnamed } other } && other.Auth.Code != player.GetUserCode())
            return GoOnAs(other, there.BasementRecord);
        return status == SCLinkWithThirdParty.Code_SuccessBindWithExistAccount ? SCMessage.Code_ServerFail : status;
    }

    int GoOnAs(NetworkUserRecord copy, BasementRecord? basement)
    {
        if (!Guard.Run(() => records.Replace(copy, basement))) return SCMessage.Code_ServerFail;
        records.Announce();
        sceneDirector.LoadInnerLoadingScene(SceneNames.Home);
        return SCLinkWithThirdParty.Code_SuccessBindWithExistAccount;
    }
}
