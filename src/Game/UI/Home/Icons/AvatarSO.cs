namespace Drellix.Game.UI.Home.Icons;

/// <summary>Faces of the staff, in sets.</summary>
public sealed class AvatarSO
{
    [Setting] List<AvatarList> _avatar = [];

    [Setting("Whoever has no face yet.", Names = "Icon")] string? _unknownAvatar;

    public IReadOnlyList<AvatarList> Avatar => _avatar;

    public string? UnknownAvatar => _unknownAvatar;

    /// <summary>There may be more people than faces; then some look alike.</summary>
    public string? GetAvatar(int avatarType, int avatarId) =>
        _avatar.Find(set => (int)set.StaffAvatarType == avatarType) is { AvtSprites: { Length: > 0 } faces } ? faces[Math.Max(0, avatarId) % faces.Length] : _unknownAvatar;
}

public sealed class AvatarList
{
    [Setting] public StaffAvatarType StaffAvatarType { get; private set; }

    [Setting(Names = "Icon")] public string[] AvtSprites { get; private set; } = [];
}
