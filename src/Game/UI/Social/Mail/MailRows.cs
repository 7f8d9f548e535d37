/*
 * Draws the rows of the mailbox, one mail to a row. SetData of the base class keeps the item,
 * writes the title and leaves the rest to Show of the subclass; a tap hands the mail to the
 * presenter to be read.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

public class MailBoxItemData : Data
{
    public NetworkMailData data = null!;
    public PopUpMailBoxPresenter mailBoxPresenter = null!;
}

/// <summary>A mail that brings something.</summary>
public sealed class MailBoxGiftItemData : MailBoxItemData;

/// <summary>A mail that was read, and emptied where it brought something.</summary>
public sealed class ReadMailItemData : MailBoxItemData;

/// <summary>A mail that opens.</summary>
public abstract class MailBoxCellView : ListCell
{
    [Setting] Label _titleTMP;
    [Setting] Button _accessMailBtn;

    /// <summary>
    /// Null until SetData has run; a tap before that does nothing.
    /// </summary>
    MailBoxItemData? _item;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        // Set before anything is drawn, so a later tap opens the mail now shown.
        _item = (MailBoxItemData)data[firstIndex];
        _titleTMP.ShowCut(_item.data.Title);
        Show(_item.data);
    }

    protected abstract void Show(NetworkMailData mail);

    protected override void OnCreated() => _accessMailBtn.OnClick.Add(Open);

    void Open() => _item?.mailBoxPresenter.Read(_item.data);
}

/// <summary>Title and first words of a mail.</summary>
public class NewMailCellView : MailBoxCellView
{
    [Setting] Label _prevContentTMP;

    protected override void Show(NetworkMailData mail) => _prevContentTMP.ShowCut(mail.Content);
}

public sealed class MailBoxGiftCellView : NewMailCellView
{
    [Setting] MailGiftPreviewItem[] _giftItems = [];

    protected override void Show(NetworkMailData mail)
    {
        // Keeps the first words of the mail above the gifts; without it only the gifts would be
        // renewed.
        base.Show(mail);
        MailGiftPreviewItem.ShowAll(_giftItems, mail);
    }
}

public sealed class ReadMailCellView : MailBoxCellView
{
    [Setting] UIRect _letter;
    [Setting("In its place when something came with it.")] UIRect _parcel;

    protected override void Show(NetworkMailData mail)
    {
        // A missing list counts like an empty one and shows the letter.
        bool hadGifts = mail.Gifts is { Count: > 0 };
        _letter.Object.SetActive(!hadGifts);
        _parcel.Object.SetActive(hadGifts);
    }
}
