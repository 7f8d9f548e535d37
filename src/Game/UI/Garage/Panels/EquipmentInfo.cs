/*
 * Draws the card of one item and remembers it in CurrentID, which the presenter reads as the
 * current item. The view above decides which EquipmentKind supplies the facts, so one card serves
 * drones, mods and attachments. An upgrade signal draws the same item again.
 */
using Drellix.Game.UI.Garage.StarRows;
using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Garage.Panels;

/// <summary>The card of an item.</summary>
public sealed class EquipmentInfo : Component
{
    const int MostStars = 10;

    [Setting] TextWidget _nameTMP = null!;
    [Setting] TextWidget _levelTMP = null!;
    [Setting] TextWidget _valueTMP = null!;
    [Setting] TextWidget _inforTMP = null!;
    [Setting] Image _itemImg = null!;
    [Setting("What the value is.")] Image _valueImg = null!;
    [Setting] StarView _starView = null!;

    [Inject] readonly ResourceIconSO _icons;
    [Inject] readonly DroneKind _drones;
    [Inject] readonly ModKind _mods;
    [Inject] readonly AttachmentKind _attachments;

    /// <summary>The map id of the item shown; -1 for none.</summary>
    public int CurrentID { get; private set; } = -1;

    /// <summary>
    /// Any view that is neither of the first two is treated as a panel of attachments.
    /// </summary>
    EquipmentKind Kind => Object.GetAbove<BaseEquipmentView>() switch
    {
        DronePanelView => _drones,
        WeaponModView => _mods,
        _ => _attachments,
    };

    /// <summary>
    /// An empty slot gives -1, which clears the card.
    /// </summary>
    public void ShowInfoWithSlot(int slot) => ShowInfoWithMapID(Kind.FittedAt(slot));

    public void ShowInfoWithMapID(int mapID)
    {
        var kind = Kind;
        CurrentID = mapID;
        // An empty card has no value, so its icon is hidden too.
        _valueImg.Object.SetActive(mapID >= 0);
        if (mapID < 0)
        {
            (_nameTMP.Text, _levelTMP.Text, _valueTMP.Text, _inforTMP.Text, _itemImg.Icon) = (LocalizationManager.GetTranslation("none"), "", "", "", null);
            _starView.ShowStar(0, MostStars);
            return;
        }
        var facts = kind.Describe(mapID);
        (_nameTMP.Text, _levelTMP.Text, _valueTMP.Text, _inforTMP.Text) = (facts.Name, $"Lv.{facts.Level + 1}", facts.Value, facts.Description);
        _valueImg.Icon = facts.ValueIcon;
        _itemImg.Icon = _icons.GetItemIcon(kind.Type, facts.Id);
        _starView.ShowStar(facts.Stars, MostStars);
    }

    protected override void OnCreated()
    {
        ListenWhileOn<UpgradeEquipmentSignal>(Refresh);
        ListenWhileOn<UpgradeModLevelSignal>(Refresh);
    }

    /// <summary>
    /// Describes the item anew, since its level, value and stars may all have changed.
    /// </summary>
    void Refresh() => ShowInfoWithMapID(CurrentID);
}
