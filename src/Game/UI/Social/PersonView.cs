using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>Another player. What he calls himself is shown as it stands, whatever he writes.</summary>
public sealed class PersonView : Component
{
    /// <summary>The name of everybody who has not chosen one.</summary>
    const string Nobody = "player";

    [Setting] Image _avatar;
    [Setting] Image? _flag;
    [Setting("Plain, and cut where it ends.")] Label _playerName;
    [Setting("Canvas units from the name to the flag behind it; left out, the flag stays where it is.")] float _flagGap;
    [Setting] TextWidget? _idTMP;
    [Setting("Takes one of the grounds.")] Widget? _card;
    [Setting("Styles of the card; everybody keeps the same one.", Names = "Style")] string[] _grounds = [];
    [Inject] readonly AvatarPlayerSO _avatarSo;

    /// <summary>Tells those without a name apart. Only the server gives numbers to players.</summary>
    public static string NameOf(string? name, int code) =>
        code > 1 && string.Equals(name, Nobody, StringComparison.OrdinalIgnoreCase) ? $"{name} #{code}" : name ?? "";

    public static void ShowFlag(Image image, string? country)
    {
        var flag = CountryFlagLoader.GetFlagFromResource(country);
        image.Object.SetActive(flag is not null);
        if (flag is not null) image.Icon = flag.Name;
    }

    /// <summary>Where a name ends that begins at the left.</summary>
    public static float EndOf(TextWidget name) => name.Rect.AnchoredPosition.X + name.TextSize.X;

    public void Show(int code, string? name, int avatar, string? country)
    {
        _avatar.Icon = _avatarSo.GetItemWithID(avatar);
        _playerName.ShowCut(NameOf(name, code));
        _idTMP?.Text = $"ID: {code}";
        if (_grounds.Length > 0) _card?.Style = _grounds[(uint)code % _grounds.Length];
        if (_flag is null) return;
        ShowFlag(_flag, country);
        if (_flagGap > 0) _flag.Rect.AnchoredPosition = _flag.Rect.AnchoredPosition with { X = EndOf(_playerName) + _flagGap };
    }
}
