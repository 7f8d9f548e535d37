/*
 * Finds the raw and the made resource that belong together, whichever of the two the model names,
 * and shows the stock of both with the hourly rate of the factory between them. The other button
 * closes the window and leads to the missions, if they are unlocked and the server, where there is
 * one, can be reached.
 */
using Drellix.Game.UI.Base;
using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Shared;

/// <summary>Shows a raw resource beside what the factory makes of it, and warns when it lasts for less than an hour.</summary>
[PopupInfo("RawResourceInfo", isCloseWhenTapOutside: true)]
public sealed class RawResourceInfoPresenter(
    SignalBus signalBus, UserRecordManager userRecordManager, IScreenManager screenManager, ResourceIconSO resourceIconSo,
    BasementRecordManager basementRecordManager, NetworkMessageManager network, ServerSettings server)
    : BasePopupPresenter<RawResourceInfoView, InfoResourceModel>(signalBus)
{
    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CancelBtn.OnClick.Add(CloseView);
        View.GoToBtn.OnClick.Add(GoTo);
    }

    protected override void BindData(InfoResourceModel model) => SetTextGoTo(model.type);

    void SetTextGoTo(ResourceType type)
    {
        // Cleared first, because a type that belongs to no pair returns before the warning is
        // decided.
        View.ShowWarning(false);
        (ResourceType Raw, ResourceType Made)? pair = type switch
        {
            ResourceType.FuelResource or ResourceType.RawFuel => (ResourceType.RawFuel, ResourceType.FuelResource),
            ResourceType.CommonMetal or ResourceType.RawCMetal => (ResourceType.RawCMetal, ResourceType.CommonMetal),
            ResourceType.PreciousMetal or ResourceType.RawPMetal => (ResourceType.RawPMetal, ResourceType.PreciousMetal),
            _ => null,
        };
        if (pair is not { } shown) return;
        // The rate is looked up by the made resource, but below it is also compared with the raw
        // stock, as what an hour uses up.
        float hourly = basementRecordManager.GetAmountProcessedInConstTime(shown.Made);
        Show(shown.Raw, View.RawIcon, View.NameRawTMP, View.AmountRawTMP);
        Show(shown.Made, View.Icon, View.NameTMP, View.AmountTMP);
        // The arrow has room for three digits.
        View.ChangeTMP.Text = Figures.Number(hourly, hourly < 100 ? "0.#" : "0") + "/h";
        // With 50 an hour, a stock of 49.5 warns and one of exactly 50 does not. The stock is read
        // as a float here, so that fractions count.
        View.ShowWarning(userRecordManager.GetResourceWithTypeFloat(shown.Raw) < hourly);
    }

    /// <summary>
    /// Fills one side of the window. These resources are asked for as item 0 of their type, and a
    /// missing name becomes an empty text.
    /// </summary>
    void Show(ResourceType type, Image icon, TextWidget name, TextWidget amount)
    {
        icon.Icon = resourceIconSo.GetResourceIcon(type, 0);
        name.Text = resourceIconSo.GetResourceName(type, 0) ?? "";
        amount.Text = UIServices.ConvertCurrency(userRecordManager.GetResourceWithType(type, 0), true);
    }

    void GoTo()
    {
        CloseView();
        // Any one of the three is enough: the feature itself or either of the two tutorials.
        bool isOpen = userRecordManager.IsOpen(Feature.Missions) || IsCompleted(TutorialIndex.MissionUnlock) || IsCompleted(TutorialIndex.MissionIntro);
        if (!isOpen) OpenLockPopup();
        else if (server.HasServer && !network.ConnectedToInternet) ToastManager.Warn(ScriptLocalization.require_network);
        else if (server.HasServer && !network.ConnectedToServer) ToastManager.Warn(ScriptLocalization.server_error);
        else ShowMissions().Forget(View);
    }

    /// <summary>The valley rests behind them, and stays in sight when they do not open.</summary>
    async Task ShowMissions()
    {
        // Hides the area before the screen is awaited. The signal has to be taken back below when
        // the screen is null or not open, or the area would stay hidden with nothing in front of
        // it.
        SignalBus.Fire(new ChangeStateBasementArea { isHide = true });
        var missions = await screenManager.OpenScreen<MissionPanelPresenter>();
        if (missions is not { ScreenStatus: ScreenStatus.Opened }) SignalBus.Fire(new ChangeStateBasementArea { isHide = false });
    }

    bool IsCompleted(TutorialIndex tutorial) => userRecordManager.GetTutorialState((int)tutorial);

    void OpenLockPopup() => screenManager.OpenScreen<ToastConfirmPresenter, NoticeModel>(new NoticeModel
    {
        title = ScriptLocalization.notice,
        content = ScriptLocalization.locked_mission,
    });
}
