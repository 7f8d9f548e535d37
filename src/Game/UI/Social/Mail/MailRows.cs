using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

public class MailBoxItemData : Data
{
    public NetworkMailData data = null!;
    public PopUpMailBoxPresenter mailBoxPresenter = null!;
}

/// <summary>A mail that brings something.</summary>
public sealed class MailBoxGiftItemData : MailBoxItemData;

/// <summary>Title and first words of a mail.</summary>
public class MailBoxCellView : ListCell
{
    [Setting("Until it is read.")] UIRect _openIcon;
    [Setting("From then on.")] UIRect _closeIcon;
    [Setting] Label _titleTMP;
    [Setting] Label _prevContentTMP;
    [Setting] Button _accessMailBtn;

    MailBoxItemData? _item;

    protected NetworkMailData? Mail => _item?.data;

    public override void SetData(IReadOnlyList<object> data, int firstIndex)
    {
        _item = (MailBoxItemData)data[firstIndex];
        _titleTMP.ShowCut(_item.data.Title);
        _prevContentTMP.ShowCut(_item.data.Content);
        Refresh();
    }

    public override void Refresh()
    {
        if (Mail is not { } mail) return;
        _openIcon.Object.SetActive(!mail.Status);
        _closeIcon.Object.SetActive(mail.Status);
        _accessMailBtn.Chosen = _titleTMP.Chosen = _prevContentTMP.Chosen = !mail.Status;
    }

    protected override void OnCreated() => _accessMailBtn.OnClick.Add(Open);

    void Open() => _item?.mailBoxPresenter.Read(_item.data);
}

public sealed class MailBoxGiftCellView : MailBoxCellView
{
    [Setting] MailGiftPreviewItem[] _giftItems = [];

    public override void Refresh()
    {
        base.Refresh();
        if (Mail is { } mail) MailGiftPreviewItem.ShowAll(_giftItems, mail);
    }
}
