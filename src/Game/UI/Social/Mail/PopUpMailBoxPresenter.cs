/*
 * Lists the player's mail in a popup and opens a single one for reading. BindData draws the mails
 * that are already cached and then asks MailGifts for fresh ones; if that succeeds, ShowMails runs
 * a second time and replaces the rows only when something differs. Each row's data carries this
 * presenter beside its mail. Closing has the home panel check its mail notice again.
 */
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Social;

/// <summary>The player's mail, what is new first.</summary>
[PopupInfo("PopUpMailBox", isCloseWhenTapOutside: true)]
public sealed class PopUpMailBoxPresenter(SignalBus signalBus, NetworkMessageManager network, MailGifts gifts, IScreenManager screens)
    : BasePopupPresenter<PopUpMailBoxView>(signalBus)
{
    readonly ServerRequests _requests = new(network);

    /// <summary>The mails in the list, as they were written there.</summary>
    string _shown = "";

    public override void BindData()
    {
        _requests.Begin(View.LoadingObject);
        // Forgets the list of the previous opening, so that ShowMails fills the rows again even
        // when no mail has changed.
        _shown = "";
        ShowMails();
        Refetch();
    }

    public override void FirstLook()
    {
        View.RefreshBtn.Object.Show();
        View.MailScrollView.ScrollToTop();
    }

    public override void Dispose()
    {
        base.Dispose();
        _requests.End();
    }

    public override void CloseView()
    {
        base.CloseView();
        View.World.Scenes.FindFirst<HomePanelPresenter>()?.OnCheckMailBoxNotify();
    }

    public void Read(NetworkMailData mail)
    {
        // A row can outlive its mail in the cache, so the mail is looked up again by ID and a
        // missing one is not opened.
        if (network.FindMailByID(mail.MailID) is not null)
            screens.OpenScreen<PopUpReadMailPresenter, MailToReadModel>(new MailToReadModel(mail.MailID)).Forget(this);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseButtons.OnClick.Add(CloseView);
        View.RefreshBtn.OnClick.Add(RefetchOnce);
        View.Gate.FillWith(_requests, () => Refetch());
    }

    /// <summary>Once for each time that it is opened.</summary>
    void RefetchOnce()
    {
        View.RefreshBtn.Object.Hide();
        Refetch(() => ToastManager.Warn(ScriptLocalization.server_error));
    }

    void Refetch(Action? failed = null)
    {
        // Leaves without calling failed when the gate is closed or another request is still under
        // way.
        if (!View.Gate.IsOpen || _requests.IsBusy) return;
        var answered = _requests.Wait();
        gifts.Refresh(isRefreshed =>
        {
            if (!answered()) return;
            if (isRefreshed) ShowMails();
            else failed?.Invoke();
        });
    }

    void ShowMails()
    {
        View.EmptyMailObject.Object.SetActive(network.IsMailBoxEmpty);
        var listed = network.CachedNwMailBoxData?.SystemMails?.Where(static mail => mail.IsListed) ?? [];
        // False sorts before true, so mails with Status false lead, and within each half the
        // newest comes first. Sent on days 1 and 3 with false and on day 5 with true, they stand
        // as 3, 1, 5.
        NetworkMailData[] mails = [.. listed.OrderBy(static mail => mail.Status).ThenByDescending(static mail => mail.SentDate)];
        string shown = Json.Write(mails);
        // A row that comes anew takes no tap that has begun before.
        if (shown == _shown) return;
        _shown = shown;
        View.MailScrollView.Renew([.. mails.Select(ItemOf)]);
    }

    /// <summary>
    /// The order of the arms counts: a mail with Status true gets the read row even if it has
    /// gifts. Gifts that are null or empty fall through to the plain row.
    /// </summary>
    Data ItemOf(NetworkMailData mail) => mail switch
    {
        { Status: true } => new ReadMailItemData { data = mail, mailBoxPresenter = this },
        { Gifts.Count: > 0 } => new MailBoxGiftItemData { data = mail, mailBoxPresenter = this },
        _ => new MailBoxItemData { data = mail, mailBoxPresenter = this },
    };
}

public sealed class PopUpMailBoxView : BaseView
{
    [Setting] public ServerGate Gate { get; private set; }

    [Setting] public Button CloseButtons { get; private set; }

    [Setting("Shown until the server has answered.")] public UIRect LoadingObject { get; private set; }

    [Setting] public AdvanceListScrollView MailScrollView { get; private set; }

    [Setting("Shown instead of the list.")] public UIRect EmptyMailObject { get; private set; }

    [Setting] public Button RefreshBtn { get; private set; }
}
