namespace Drellix.Game.UI.Shared;

/// <summary>The medals of the VIP levels, from level 0.</summary>
public sealed class VipSO
{
    [Setting] List<VipSoData> _vipDataList = [];

    public IReadOnlyList<VipSoData> VipDataList => _vipDataList;
}

public sealed class VipSoData
{
    [Setting(Names = "Icon")] public string? FlagSprite { get; private set; }

    [Setting(Names = "Icon")] public string? IconSprite { get; private set; }
}
