/*
 * Shows one mail, found by its ID in the network cache, and lets the player open its link, claim
 * its gifts or delete it. BindData fills the view and at once marks a mail without gifts as read,
 * while one with gifts keeps its Status and offers the claim. ShowStatus turns Status into
 * buttons: claim while it is false, delete once it is true. The handlers share _mail, and
 * _requests keeps a second claim from starting during the first.
 */
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Social;

public sealed record MailToReadModel(string? MailID);

/// <summary>One mail. What comes with it is claimed here.</summary>
[PopupInfo("PopUpReadMail", isCloseWhenTapOutside: true)]
public sealed class PopUpReadMailPresenter(SignalBus signalBus, NetworkMessageManager network, MailGifts gifts, IScreenManager screens)
    : BasePopupPresenter<PopUpReadMailView, MailToReadModel>(signalBus)
{
    readonly ServerRequests _requests = new(network);
    NetworkMailData? _mail;

    public override void Dispose()
    {
        base.Dispose();
        _requests.End();
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseButtons.OnClick.Add(CloseView);
        View.AccessLinkBtn.OnClick.Add(OpenLink);
        View.ClaimBtn.OnClick.Add(Claim);
        View.DeleteBtn.OnClick.Add(Delete);
    }

    protected override void BindData(MailToReadModel model)
    {
        _requests.Begin(View.LoadingObject);
        _mail = network.FindMailByID(model.MailID);
        // With no such mail _mail stays null, and OpenLink, Claim and Delete then do nothing.
        if (_mail is not { } mail)
        {
            ToastManager.Warn(ScriptLocalization.mail_not_exist);
            CloseView();
            return;
        }
        // A missing list and an empty one both count as no gifts.
        bool hasGifts = mail.Gifts is { Count: > 0 };
        View.Title.Text = mail.Title?.ToUpperInvariant() ?? "";
        View.Content.Text = mail.Content ?? "";
        View.GiftAreaObject.Object.SetActive(hasGifts);
        View.AccessLinkBtn.Object.SetActive(mail.WebLink is not null);
        if (!hasGifts && !mail.Status)
        {
            // Set before the server is told, so that ShowStatus below already offers the delete
            // button.
            mail.Status = true;
            // Its answer must not be taken for that to a claim, which may have got lost.
            network.SendMessageWithResponse<SCMarkReadMail>(new CSMarkReadMail(mail.MailID), null);
        }
        ShowStatus();
        // The player has claimed, closed the window and come back before the answer.
        if (gifts.IsClaiming(mail)) Claim();
    }

    void ShowStatus()
    {
        if (_mail is not { } mail) return;
        MailGiftPreviewItem.ShowAll(View.GiftItems, mail);
        View.ClaimBtn.Object.SetActive(!mail.Status);
        View.DeleteBtn.Object.SetActive(mail.Status);
    }

    /// <summary>Pages of the web only; anything else could start a program.</summary>
    void OpenLink()
    {
        if (_mail?.WebLink is { } link) View.World.OpenAddress(link);
    }

    /// <summary>The gifts come also when the player leaves before the answer.</summary>
    void Claim()
    {
        // Status true means that there is nothing left to claim, and a busy _requests means that
        // an answer is still awaited.
        if (_mail is not { Status: false } mail || _requests.IsBusy) return;
        var answered = _requests.Wait();
        gifts.Claim(mail, granted =>
        {
            // Only the display depends on this; the claim itself is in the hands of MailGifts.
            if (!answered()) return;
            ShowStatus();
            // An empty grant still redraws the buttons above but opens no reward screen.
            if (granted.Length > 0) screens.OpenScreen<RewardInfoPresenter, ResultModel>(new ResultModel { resources = granted }).Forget(this);
        }, reason =>
        {
            if (answered()) ToastManager.Warn(reason);
        });
    }

    void Delete()
    {
        // Unclaimed gifts cannot be deleted along with their mail, because such a mail still has
        // Status false.
        if (_mail is not { Status: true } mail) return;
        _requests.Ask<SCDeleteMail>(new CSDeleteMail(mail.MailID), static reply => reply.StatusCode, _ =>
        {
            // The mail leaves the cache in the reply handler, not when the button is tapped, so an
            // unanswered request leaves it in the list.
            network.CachedNwMailBoxData?.SystemMails?.RemoveAll(each => each.MailID == mail.MailID);
            CloseView();
        });
    }
}

public sealed class PopUpReadMailView : BaseView
{
    [Setting] public Button CloseButtons { get; private set; }

    [Setting("Shown until the server has answered.")] public UIRect LoadingObject { get; private set; }

    [Setting("Only for mails that bring something.")] public UIRect GiftAreaObject { get; private set; }

    [Setting] public TextWidget Title { get; private set; }

    [Setting] public TextWidget Content { get; private set; }

    [Setting] public MailGiftPreviewItem[] GiftItems { get; private set; } = [];

    [Setting] public Button AccessLinkBtn { get; private set; }

    [Setting] public Button ClaimBtn { get; private set; }

    [Setting("Once it is read.")] public Button DeleteBtn { get; private set; }
}
