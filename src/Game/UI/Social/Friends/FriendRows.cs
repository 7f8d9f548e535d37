/*
 * Draws the rows of the friends popup's three lists: friends, requests for friendship and shop
 * products. The popup's presenter wraps a record in a cell data object that also carries the
 * presenter, and the cell reads both through _data. UpdateUI draws, while OnCreated ties the
 * buttons to handlers that read _data at the moment of the tap, so they act on the record the cell
 * holds by then. Whether a gift was sent or a product is sold out is asked of the presenter at
 * each draw, and most taps go back to it; the inbox button opens the chat itself.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Social;

/// <summary>
/// The presenter picks the type by the number of friends: up to 3 give FewFriendsCellData, 4 or 5
/// give SeatedFriendsCellData, and from 6 on it is this class itself. The two subclasses add no
/// fields, so only the type tells them apart.
/// </summary>
public class FriendListCellData : Data
{
    public PopUpFriendPresenter presenter = null!;
    public SCFriendListItem friend = null!;
}

/// <summary>One of those who all sit by the fire. It is seen below them.</summary>
public sealed class SeatedFriendsCellData : FriendListCellData;

/// <summary>One of few friends, who have more room.</summary>
public sealed class FewFriendsCellData : FriendListCellData;

public sealed class FriendListCellView : GenericEnhanceCellView<FriendListCellData>;

/// <summary>A friend: a gift a day, and a word now and then.</summary>
public sealed class FriendListCell : AEnhanceItemView<FriendListCellData>
{
    [Setting] PersonView _person;
    [Setting] Button _avatarBtn;
    [Setting] Button _inboxButton;
    [Setting] Button _giftAvailable;
    [Setting("In place of the gift once it was sent.")] UIRect _giftDisable;
    [Setting] PresenceView _presence;
    [Inject] readonly IScreenManager _screens;

    public override void UpdateUI()
    {
        var friend = _data.friend;
        _person.Show(friend.CodePlayer, friend.Name, friend.AvatarID, friend.CountryCode);
        // Asked of the presenter and not read from friend.GiftSent, because the cached list may
        // have been replaced since this row was filled; the presenter looks the friend up there by
        // code.
        bool hasGift = _data.presenter.HasGift(friend);
        _giftAvailable.Object.SetActive(!hasGift);
        _giftDisable.Object.SetActive(hasGift);
        // Show draws the presence and also returns whether the friend counts as here, which marks
        // the avatar button. Somebody last seen 90 seconds ago still does, as the limit is 120.
        _avatarBtn.Chosen = _presence.Show(friend);
    }

    protected override void OnCreated()
    {
        _avatarBtn.OnClick.Add(() => _data.presenter.InspectPlayerInfo(_data.friend.CodePlayer));
        _giftAvailable.OnClick.Add(() => _data.presenter.SendGiftTo(_data.friend));
        _inboxButton.OnClick.Add(() => _screens.OpenScreen<ChatPresenter, ChatInfoModel>(
            new ChatInfoModel { ChatType = NWChatType.Friend, TargetInboxCode = _data.friend.CodePlayer }));
    }
}

public sealed class FriendRequestCellData : Data
{
    public PopUpFriendPresenter presenter = null!;
    public SCFriendItem person = null!;

    /// <summary>Else the player has asked.</summary>
    public bool isReceived;
}

public sealed class FriendRequestCellView : GenericEnhanceCellView<FriendRequestCellData>;

public sealed class FriendRequestCell : AEnhanceItemView<FriendRequestCellData>
{
    [Setting] PersonView _person;
    [Setting] Button _avatarBtn;
    [Setting] Button _acceptBtn;
    [Setting] Button _cancelBtn;

    int Code => _data.person.CodePlayer;

    public override void UpdateUI()
    {
        _person.Show(Code, _data.person.Name, _data.person.AvatarID, _data.person.CountryCode);
        // A request the player has sent can only be withdrawn, so just the cancel button stays.
        _acceptBtn.Object.SetActive(_data.isReceived);
    }

    protected override void OnCreated()
    {
        _avatarBtn.OnClick.Add(() => _data.presenter.InspectPlayerInfo(Code));
        _acceptBtn.OnClick.Add(() => _data.presenter.SolveFriendRequestAction(Code, isAccepted: true));
        // One button with two meanings: it denies a received request and withdraws a sent one.
        _cancelBtn.OnClick.Add(() =>
        {
            if (_data.isReceived) _data.presenter.SolveFriendRequestAction(Code, isAccepted: false);
            else _data.presenter.RemoveAddFriendRequest(Code);
        });
    }
}

public sealed class FriendShopCellData : Data
{
    public PopUpFriendPresenter presenter = null!;
    public FriendShopRecord product = null!;
}

public sealed class FriendShopRowInScroll : GenericEnhanceCellView<FriendShopCellData>;

public sealed class FriendShopCellView : AEnhanceItemView<FriendShopCellData>
{
    const int FewIcons = 5, ManyIcons = 7;

    /// <summary>Of the weekly count, until the product is sold out: the button looks the same when only points are missing.</summary>
    const string OpenColour = "FFD46C";

    [Setting] Image _productImg;
    [Setting("Photographs by kind; the others show their sign.", Names = "Icon")] Dictionary<ResourceType, string> _pictures = [];
    [Setting("Its style tells the kind.")] Widget _card;
    [Setting("Of the cards, by kind.", Names = "Style")] Dictionary<ResourceType, string> _looks = [];
    [Setting] TextWidget _nameTMP;
    [Setting] TextWidget _amount;
    [Setting] TextWidget _productPrice;
    [Setting] TextWidget _weeklyCountTMP;
    [Setting] Button _buyBtn;
    [Inject] readonly ResourceIconSO _resourceIconSo;

    public override void UpdateUI()
    {
        var row = _data.product;
        var type = row.Product.Type;
        // A picture set for the kind wins; GetValueOrDefault gives null for a kind without one,
        // and the icon of the resource takes over.
        _productImg.Icon = _pictures.GetValueOrDefault(type) ?? _resourceIconSo.GetResourceIcon(row.Product);
        _card.Style = _looks.GetValueOrDefault(type);
        _nameTMP.Text = _resourceIconSo.GetResourceName(type) ?? "";
        _amount.Write(row.Product.Amount);
        _productPrice.Write(row.Price.Amount);
        bool isSoldOut = _data.presenter.IsSoldOut(row);
        string bought = $"{_data.presenter.BoughtOf(row)}/{row.LimitWeekly}";
        if (!isSoldOut) bought = $"<color=#{OpenColour}>{bought}</color>";
        // With a limit of 5 and 2 bought this ends in a coloured 2/5; at 5/5 the colour tag is
        // left out. A limit of 0 means no limit, so the text stays empty.
        _weeklyCountTMP.Text = row.LimitWeekly > 0 ? $"{ScriptLocalization.weekly} {bought}" : "";
        _buyBtn.IsOff = isSoldOut || !_data.presenter.CanPay(row);
    }

    /// <summary>
    /// Celebrate is handed over as a callback and runs only once the purchase has succeeded, not at
    /// the tap.
    /// </summary>
    protected override void OnCreated() => _buyBtn.OnClick.Add(() => _data.presenter.Buy(_data.product, Celebrate));

    void Celebrate()
    {
        AudioManager.Play2DSfx("coin_pickup");
        var product = _data.product.Product;
        // Up to 5 pieces fly one by one, so an amount of 3 sends 3 icons; 6 or 500 both send 7.
        int icons = product.Amount <= FewIcons ? product.Amount : ManyIcons;
        if (FlyManager.Exists) FlyManager.Instance.ShowFlyToMeter(product, _productImg.Rect.Centre.At(0), icons);
    }
}
