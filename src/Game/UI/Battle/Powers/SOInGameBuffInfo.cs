namespace Drellix.Game.UI.Battle;

/// <summary>Names, colours and icons of the powers that lie on the field. One without an entry shows no line.</summary>
public sealed class SOInGameBuffInfo
{
    [Setting] List<BuffInGameInfo> _infos = [];

    public BuffInGameInfo? GetInfo(BuffType type) => _infos.Find(info => info.Type == type);
}

public sealed class BuffInGameInfo
{
    [Setting] public BuffType Type { get; private set; }

    [Setting("Term.", Names = "Term")] public string Name { get; private set; } = "";

    [Setting] public Colour ThemeColor { get; private set; } = Colour.White;

    [Setting(Names = "Icon")] public string Icon { get; private set; } = "";

    [Setting("Raises a chance, which is shown as a factor.")] public bool IsOfChance { get; private set; }
}
