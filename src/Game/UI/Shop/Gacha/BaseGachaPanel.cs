/*
 * Fills a banner's page and starts its draws; a subclass only says which banner it is and under
 * which reason it is logged. OnCreated just connects buttons and signals, so name, icons and costs
 * come with Refresh. A tap goes through Draw to GachaDraws, which calls back with the rewards;
 * these are fired as a signal that AnimationGachaOverview turns into the crate scene or the list.
 * If the player can't pay, the gem shop opens instead.
 */
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>A banner: the best that it may bring, the chances, and a button for one draw and for ten.</summary>
public abstract class BaseGachaPanel : Component
{
    const int One = 1, Ten = 10;

    [Setting] GachaButton _X1Btn;
    [Setting] GachaButton _X10Btn;
    [Setting] GachaRewardGroup _gachaRewardGroup;
    [Setting] TextWidget _nameGachaTMP;
    [Setting] TextWidget _remainTicketTMP;
    [Setting("Holds that number; hidden while there are none.")] UIRect _tickets;
    [Setting("Opens the chances.")] Button _supplyDetailBtn;
    [Setting("Opens the draws of the past.")] Button _supplyHisBtn;

    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly IScreenManager _screenManager;
    [Inject] readonly GachaBlueprint _gachaBlueprint;
    [Inject] readonly GachaDraws _draws;
    [Inject] readonly NetworkMessageManager _network;

    /// <summary>
    /// One instance serves every draw of this panel, so a listener must take the rewards out while
    /// handling it; the next draw replaces them.
    /// </summary>
    readonly ShowAnimationGachaSignal _gachaSignal = new();

    /// <summary>A row of the table of banners.</summary>
    protected abstract int BannerID { get; }

    /// <summary>Reason of all that is paid and granted.</summary>
    protected abstract string LogWhere { get; }

    public void Refresh()
    {
        _nameGachaTMP.Text = _gachaBlueprint.GetRewardName(BannerID);
        _gachaRewardGroup.SetIcons(_gachaBlueprint.GetSpecialRewardIcons(BannerID));
        _X1Btn.SetText(One);
        _X10Btn.SetText(Ten);
        _X1Btn.SetCost($"{_gachaBlueprint.GetSummonX1Cost(BannerID).Amount}");
        _X10Btn.SetCost($"{_gachaBlueprint.GetSummonX10Cost(BannerID).Amount}");
        RefreshVisualButton();
    }

    protected override void OnCreated()
    {
        // BannerID and LogWhere are read at the tap, not here, so a subclass may take them from a
        // setting.
        _X1Btn.SetClickListener(() => Draw(One));
        _X10Btn.SetClickListener(() => Draw(Ten));
        _supplyDetailBtn.OnClick.Add(ShowGachaDetail);
        _supplyHisBtn.OnClick.Add(OnClick_SupplyHisBtn);
        Listen<ChangeLanguageSignal>(Refresh);
        Listen<RefreshVisualGachaButton>(RefreshVisualButton);
    }

    /// <summary>
    /// Redoes only the ticket count and the way each button is paid. It runs on its own signal,
    /// without rebuilding name, icons and costs.
    /// </summary>
    void RefreshVisualButton()
    {
        int icon = UIServices.GetIndexOfResourceType(ResourceType.SupplyTicket, 0);
        var owned = _userRecordManager.GetResourceWithType(ResourceType.SupplyTicket, 0);
        _tickets.Object.SetActive(owned > 0);
        // The ticket's picture is written into the text as a sprite tag: 3 tickets with icon 12
        // give "3 <sprite=12>".
        _remainTicketTMP.Text = World.Texts.Format("remain_ticket_x", $"{owned} <sprite={icon}>");
        _X1Btn.Show(_draws.GetPrice(BannerID, One).Payment);
        _X10Btn.Show(_draws.GetPrice(BannerID, Ten).Payment);
    }

    void Draw(int times) =>
        _draws.Draw(BannerID, times, LogWhere, OpenPopupReceiveReward, notEnough: () => _screenManager.OpenScreen<ShopGemPresenter>());

    void OpenPopupReceiveReward(DrawnReward[] drawn)
    {
        _gachaSignal.rewards = drawn;
        _signalBus.Fire(_gachaSignal);
    }

    /// <summary>
    /// The chances travel in the same model as the results of a draw, with every possible reward in
    /// place of those drawn. A banner without rates passes an empty list, not null.
    /// </summary>
    void ShowGachaDetail() => _screenManager.OpenScreen<GachaDetailPresenter, GachaResultModel>(new GachaResultModel
    {
        resourceRecords = [.. _gachaBlueprint.GetAllRewardIcon(BannerID)],
        rate = _gachaBlueprint.GetFloatRates(BannerID) ?? [],
    });

    /// <summary>Only the server knows the draws of the past.</summary>
    void OnClick_SupplyHisBtn()
    {
        // Without a connection a notice opens in place of the history.
        if (_network.Connected) _screenManager.OpenScreen<GachaHistoryPresenter>();
        else
            _screenManager.OpenScreen<ToastConfirmPresenter, NoticeModel>(
                new NoticeModel { title = ScriptLocalization.notice, content = ScriptLocalization._feature_coming_soon });
    }
}

/// <summary>
/// Staff and attachments have fixed rows in the table of banners, taken from GachaDraws so that
/// panel and draw logic agree on the number.
/// </summary>
public sealed class StaffGachaPanel : BaseGachaPanel
{
    protected override int BannerID => GachaDraws.StaffBanner;

    protected override string LogWhere => "gacha_staff";
}

public sealed class EquipmentGachaPanel : BaseGachaPanel
{
    protected override int BannerID => GachaDraws.AttachmentBanner;

    protected override string LogWhere => "gacha_attachment";
}

/// <summary>Vehicles. The screen of the banners has no page for it.</summary>
public sealed class VehicleGachaPanel : BaseGachaPanel
{
    /// <summary>
    /// Unlike the other two panels, this one takes its row and reason from settings; the values
    /// here are defaults.
    /// </summary>
    [Setting("Its row in the table of banners.")] int _bannerID = 1;
    [Setting("Reason of all that is paid and granted.")] string _logWhere = "gacha_vehicle";

    protected override int BannerID => _bannerID;

    protected override string LogWhere => _logWhere;
}
