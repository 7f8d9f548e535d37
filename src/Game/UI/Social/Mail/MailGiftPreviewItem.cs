using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>One of the things that come with a mail.</summary>
public sealed class MailGiftPreviewItem : Component
{
    [Setting] Image _icon;
    [Setting] TextWidget _amountTMP;
    [Setting("Over what was claimed.")] UIRect _claimedMark;
    [Inject] readonly ResourceIconSO _resourceIconSo;

    /// <summary>As many as there is room for.</summary>
    public static void ShowAll(MailGiftPreviewItem[] items, NetworkMailData mail)
    {
        for (int i = 0; i < items.Length; i++)
        {
            bool isThere = i < mail.Gifts?.Count && mail.Gifts[i].ConvertToResource(out var gift) && items[i].Show(gift, mail.Status);
            items[i].Object.SetActive(isThere);
        }
    }

    /// <returns>False for what has no picture.</returns>
    bool Show(ResourceRecord gift, bool isClaimed)
    {
        _icon.Icon = _resourceIconSo.GetResourceIcon(gift);
        _amountTMP.Write(gift.Amount);
        _icon.Rect.Grey = isClaimed ? 1 : 0;
        _claimedMark.Object.SetActive(isClaimed);
        return _icon.Icon is not null;
    }
}
