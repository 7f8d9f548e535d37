namespace Drellix.Game.Net;

/// <summary>Accounts elsewhere that can be linked to a player.</summary>
public enum AuthThirdPartyType
{
    Facebook = 1,
    GooglePlayService = 2,
    Apple = 3,
}
