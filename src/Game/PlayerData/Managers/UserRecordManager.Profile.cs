namespace Drellix.Game.PlayerData.Managers;

// Who the player is: name, picture, linked accounts, and the account level last shown.

public sealed partial class UserRecordManager
{
    UserAuthInfo AuthInfo => record.AuthInfo;

    public string GetUserDisplayName() => record.Info.DisplayName;

    public void SetUserDisplayName(string name)
    {
        record.Info.DisplayName = name;
        signalBus.Fire<ChangePlayerNameSignal>();
        SendUpdatePlayerInfo();
    }

    public int GetPlayerAvatarID() => record.Info.AvatarID;

    public void SetAvatarID(int id)
    {
        record.Info.AvatarID = id;
        SendUpdatePlayerInfo();
    }

    public string? GetAvatarURL() => record.Info.AvatarURL;

    /// <summary>Leaves with the next change of the profile.</summary>
    public void SetAvatarURL(string? url) => record.Info.AvatarURL = url;

    /// <summary>Below 2 there is no account on the server yet.</summary>
    public int GetUserCode() => AuthInfo.Code;

    public string? GetUserDeviceID() => AuthInfo.DeviceID;

    public string? GetUserUID() => AuthInfo.UID;

    public bool IsBindingAny() => GetLoginKeyFromThirdParty(out _).Length > 0;

    public bool IsBinding(AuthThirdPartyType type) => !string.IsNullOrEmpty(KeyOf(type));

    /// <summary>The id of the first linked account; empty when there is none.</summary>
    public string GetLoginKeyFromThirdParty(out AuthThirdPartyType type)
    {
        foreach (var each in Enum.GetValues<AuthThirdPartyType>())
        {
            type = each;
            if (KeyOf(each) is { Length: > 0 } key) return key;
        }
        type = AuthThirdPartyType.Apple;
        return "";
    }

    /// <param name="newFetchedSequence">The server's count of changes for the linked account.</param>
    public void SetBindThirdParty(AuthThirdPartyType type, string? key, long newFetchedSequence)
    {
        SetBindThirdParty(type, key);
        ForceNewSequence(newFetchedSequence);
    }

    public void SetBindThirdParty(AuthThirdPartyType type, string? key)
    {
        switch (type)
        {
            case AuthThirdPartyType.Facebook: AuthInfo.FBID = key; break;
            case AuthThirdPartyType.GooglePlayService: AuthInfo.GPGID = key; break;
            case AuthThirdPartyType.Apple: AuthInfo.ASID = key; break;
        }
    }

    /// <summary>An account with guns of the older kind that has not got its compensation.</summary>
    public bool IsAvailableForMarking() => record.Other is { Legacy: true, Marked: false } && Data.Inventory.GetWeaponCount() > 0;

    public void SetMarked()
    {
        // Every start asks for it, and an old copy that was only started must not win over newer progress.
        if (record.Other.Marked) return;
        record.Other.Marked = true;
        Mirror.SendSeqMess(new CSUpdateMarked(true));
        Save();
    }

    /// <summary>The player rose since the last promotion was shown.</summary>
    public bool CheckToRefreshPromotedLevel() => GetPlayerLevel() is not 1 and var level && record.Info.PromotedLevel < level;

    public void RefreshPromotedLevel()
    {
        record.Info.PromotedLevel = GetPlayerLevel();
        SendUpdatePlayerInfo();
    }

    public int GetVipPoint() => Data.MustGetServerData.VIPPoint;

    public void SendUpdatePlayerInfo() => Mirror.SendSeqMess(new CSUpdatePlayerInfo(record.Info));

    string? KeyOf(AuthThirdPartyType type) => type switch
    {
        AuthThirdPartyType.Facebook => AuthInfo.FBID,
        AuthThirdPartyType.GooglePlayService => AuthInfo.GPGID,
        AuthThirdPartyType.Apple => AuthInfo.ASID,
        _ => null,
    };
}
