using System.Text.Json;
using System.Text.Json.Serialization;

namespace Drellix.Game.PlayerData.Records;

/// <summary>
/// The saved state of one player. One instance lives for the whole run; its parts are replaced in place, so hold on to the
/// root and never to a part of it.
/// </summary>
public sealed class UserRecord : IData, IJsonOnDeserialized
{
    public UserInfo Info { get; set; }

    public UserData Data { get; set; }

    public UserAuthInfo AuthInfo { get; set; }

    public OtherData Other { get; set; }

    public void Init()
    {
    }

    public void InitInfo()
    {
        Info = new UserInfo();
        Info.Init();
    }

    public void InitData()
    {
        Data = new UserData();
        Data.Init();
    }

    public void InitAuthInfo() => AuthInfo = new UserAuthInfo();

    public void InitOtherData()
    {
        Other = new OtherData();
        Other.Init();
    }

    /// <summary>Every record is stored with its data. One without is damaged, not that of a new player.</summary>
    void IJsonOnDeserialized.OnDeserialized()
    {
        if (Data is null) throw new JsonException("The record has no data.");
    }

    /// <summary>Makes the parts that a stored copy lacks.</summary>
    public void InitMissing()
    {
        if (Info is null) InitInfo();
        if (Data is null) InitData();
        if (AuthInfo is null) InitAuthInfo();
        if (Other is null) InitOtherData();
    }

    public void Validate()
    {
        Data!.Validate();
        Other!.Validate(Data.Inventory.GetWeaponCount() > 0);
        Info!.Validate();
    }
}

public sealed class UserInfo : IData
{
    const string DefaultName = "Player";
    const int MinNameLength = 1, MaxNameLength = 15;

    public int AvatarID { get; set; }

    public string DisplayName { get; set; }

    /// <summary>The highest account level whose promotion the player has been shown.</summary>
    public int PromotedLevel { get; set; }

    /// <summary>Of a linked account.</summary>
    public string? AvatarURL { get; set; }

    public void Init() => (DisplayName, PromotedLevel) = (DefaultName, 0);

    public void ResetName() => DisplayName = DefaultName;

    public void Validate()
    {
        if (DisplayName?.Trim().Length is not (>= MinNameLength and <= MaxNameLength)) ResetName();
    }
}

/// <summary>Who the player is to the game server and to linked accounts.</summary>
public sealed class UserAuthInfo
{
    [Lenient] public int Code { get; set; }

    public string? UID { get; set; }

    public string? DeviceID { get; set; }

    public string? FBID { get; set; }

    public string? GPGID { get; set; }

    public string? ASID { get; set; }
}

/// <summary>What keeps the saved state and the server's copy together.</summary>
public sealed class OtherData
{
    /// <summary>Counts what the player has done, see <see cref="TwoCopies"/>.</summary>
    [Lenient] public long Sequence { get; set; }

    /// <summary>Up to this count the server has said that it knows all; 0 in a record of an older game.</summary>
    [Lenient] public long Agreed { get; set; }

    /// <summary>Up to this count the server was told all; it may know that without having said so.</summary>
    [Lenient] public long Told { get; set; }

    /// <summary>The player owns guns of the older kind; never cleared.</summary>
    [Lenient] public bool Legacy { get; set; }

    /// <summary>The owners of older guns have got their one-time compensation.</summary>
    [Lenient] public bool Marked { get; set; }

    /// <summary>More than any player will make. Near the end of its range the number would turn negative, and each other copy win.</summary>
    const long MostChanges = long.MaxValue / 2;

    public void Init() => Sequence = Agreed = 1;

    public void Validate(bool legacy)
    {
        Legacy |= legacy;
        Sequence = Math.Clamp(Sequence, 0, MostChanges);
        Agreed = Math.Clamp(Agreed, 0, Sequence);
        Told = Math.Clamp(Told, 0, Sequence);
    }
}
