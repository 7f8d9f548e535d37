namespace Drellix.Game.UI.Shared;

/// <summary>Faces of the staff, in sets.</summary>
public sealed class AvatarSO
{
    [Setting] List<AvatarList> _avatar = [];

    [Setting("Whoever has no face yet.", Names = "Icon")] public string? UnknownAvatar { get; private set; }

    public IReadOnlyList<AvatarList> Avatar => _avatar;

    /// <summary>There are more numbers than faces: after the last face the first one comes again.</summary>
    public string? GetAvatar(StaffAvatarType type, int id) =>
        _avatar.Find(set => set.StaffAvatarType == type) is { AvtSprites: { Length: > 0 } faces } && id >= 0 ? faces[id % faces.Length] : UnknownAvatar;
}

public sealed class AvatarList
{
    [Setting] public StaffAvatarType StaffAvatarType { get; private set; }

    [Setting(Names = "Icon")] public string[] AvtSprites { get; private set; } = [];
}
