namespace Drellix.Game.UI.Shop;

/// <summary>The picture of something out of a draw. That of an attachment leaves room for its stars and for what it gives.</summary>
public sealed class DrawnPart : Component
{
    [Setting("Of all but attachments.")] Image _icon;
    [Setting("Of an attachment.")] Image _partIcon;
    [Setting("Rarity of an attachment.")] Stars _stars;
    [Setting("What an attachment gives.")] TextWidget _strengthTMP;

    [Inject] readonly PlayerAttachmentBlueprint _attachments;

    /// <param name="reward">Its level is the rarity; nothing for people.</param>
    public void Show(string? icon, ResourceRecord reward = default)
    {
        _stars.Lit = DrawnReward.StarsOf(reward);
        bool isPart = _stars.Lit > 0;
        _icon.Icon = isPart ? null : icon;
        _partIcon.Icon = isPart ? icon : null;
        _stars.Object.SetActive(isPart);
        _strengthTMP.Text = isPart ? _attachments[reward.ItemID].GetPerkText(0) : "";
    }
}
