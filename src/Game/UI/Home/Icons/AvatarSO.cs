namespace Drellix.Game.UI.Home.Icons;

/// <summary>Faces of the staff, in sets.</summary>
public sealed class AvatarSO
{
    [Setting] List<AvatarList> _avatar = [];

    [Setting("Whoever has no face yet.", Names = "Icon")] string? _unknownAvatar;

    public IReadOnlyList<AvatarList> Avatar => _avatar;

    public string? UnknownAvatar => _unknownAvatar;
}

public sealed class AvatarList
{
    [Setting] public StaffAvatarType StaffAvatarType { get; private set; }

    [Setting(Names = "Icon")] public string[] AvtSprites { get; private set; } = [];
}
