/*
 * Carries the values that UIPopupUserInfoPresenter shows; texts start empty, never null.
 */
namespace Drellix.Game.DevTools.Samples;

public sealed class UserInfo
{
    public string Name { get; set; } = "";

    public bool IsFemale { get; set; }

    public int Age { get; set; }

    public string Address { get; set; } = "";
}
