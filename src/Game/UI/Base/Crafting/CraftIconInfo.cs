/*
 * Draws an item of the tech lab for the map nodes and popups that hold this component. Init does
 * it all in one call and returns the name, so that the caller can put it into a text of its own.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Base;

/// <summary>Picture, frame and stars of something that the tech lab builds.</summary>
public sealed class CraftIconInfo : Component
{
    const int LevelsOfStar = 10;

    [Setting("Takes the frame of its rank; may be missing.")] Widget? _bg;
    [Setting] Image _icon;
    [Setting] StarView? _starView;

    [Inject] readonly ResourceIconSO _resourceIconSo;
    [Inject] readonly ItemBGSO _itemBgso;
    [Inject] readonly PlayerVehicleBlueprint _vehicles;
    [Inject] readonly PlayerAttachmentBlueprint _attachments;

    /// <summary>Gives its name in the player's language.</summary>
    public string Init(ItemType itemType, int itemID)
    {
        bool isAttachment = itemType == ItemType.Attachment;
        // Integer division: a car with starting level 25 gets rank 2 and shows 3 stars. An
        // attachment of 3 stars has rank 3 and shows 3, since its stars count from one. Other
        // kinds have rank 0 and show 1.
        int rank = isAttachment ? _attachments[itemID].Stars : itemType == ItemType.Car ? _vehicles[itemID].StartingLevel / LevelsOfStar : 0;
        var resource = CraftKind.Of(itemType).Resource;
        _icon.Icon = _resourceIconSo.GetResourceIcon(resource, itemID);
        _bg?.Style = isAttachment ? _itemBgso.GetAttachmentBGWithStar(rank) : _itemBgso.GetItemBGInfoWithStar(rank);
        _starView?.ShowStar(isAttachment ? rank : rank + 1);
        return _resourceIconSo.GetResourceName(resource, itemID) ?? "";
    }
}
