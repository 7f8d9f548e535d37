/*
 * Turns a booster id into the picture for one state of its button. Nearest.At picks the entry from
 * the id, and each getter reads another picture of it; BuffType is not consulted by the getters.
 */
namespace Drellix.Game.UI.Shared;

/// <summary>Boosters by id, in the three states of their buttons.</summary>
public sealed class BoosterSO
{
    /// <summary>
    /// The getters use the entry they receive without a null check, so the list needs at least one.
    /// </summary>
    [Setting(Required = true)] List<BoosterStateData> _boosterStateDatas = [];

    public string? GetNotAvailableBooster(int id) => Nearest.At(_boosterStateDatas, id).DisableSprite;

    public string? GetAvailableBooster(int id) => Nearest.At(_boosterStateDatas, id).AvailableSprite;

    public string? GetSelectedBooster(int id) => Nearest.At(_boosterStateDatas, id).SelectedSprite;
}

public sealed class BoosterStateData
{
    [Setting] public BuffType BuffType { get; private set; }

    [Setting(Names = "Icon")] public string? DisableSprite { get; private set; }

    [Setting(Names = "Icon")] public string? AvailableSprite { get; private set; }

    [Setting(Names = "Icon")] public string? SelectedSprite { get; private set; }
}
