/*
 * Links the player's progress with a Facebook or Google account, or undoes that link. A tap starts
 * the platform's sign-in, whose result comes back as a SocialLoginSignal; OnSignedIn then asks the
 * server whether that account is free. A free one is linked directly, one that already has a
 * player only after the player agrees. Link reports the outcome, and TakeName copies name and
 * picture from the platform. While a request is under way the popup can be closed neither by its
 * button nor by escape.
 */
using Drellix.Game.Sdk.SignIn;
using Drellix.Game.UI.Home;

namespace Drellix.Game.UI.Social;

/// <summary>Links the player with an account elsewhere, by which another device finds him.</summary>
[PopupInfo("BindingThirdParty", isCloseWhenTapOutside: false)]
public sealed class BindingThirdPartyPresenter(
    SignalBus signalBus, IScreenManager screens, UserRecordManager player, NetworkMessageManager network, AccountLink link, ISocialSignIn signIn)
    : BasePopupPresenter<BindingThirdPartyView>(signalBus)
{
    readonly ServerRequests _requests = new(network);

    public override void BindData()
    {
        _requests.Begin(View.LoadingObj);
        Listen<SocialLoginSignal>(OnSignedIn);
        View.FacebookBindingBtn.Text = View.World.Texts.Format("bind_with", NameOf(AuthThirdPartyType.Facebook));
        View.GoogleBindingBtn.Text = View.World.Texts.Format("bind_with", NameOf(AuthThirdPartyType.GooglePlayService));
        // A platform that cannot sign in here is not offered.
        View.FacebookBindingBtn.Object.SetActive(signIn.CanSignIn(AuthThirdPartyType.Facebook));
        View.GoogleBindingBtn.Object.SetActive(signIn.CanSignIn(AuthThirdPartyType.GooglePlayService));
        ShowState();
    }

    public override void Dispose()
    {
        base.Dispose();
        _requests.End();
    }

    /// <summary>The answer may bring another player.</summary>
    public override bool EscapeAction() => !_requests.IsBusy;

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseWhenDone);
        View.FacebookBindingBtn.OnClick.Add(() => signIn.SignIn(AuthThirdPartyType.Facebook));
        View.GoogleBindingBtn.OnClick.Add(() => signIn.SignIn(AuthThirdPartyType.GooglePlayService));
        View.UnBindBtn.OnClick.Add(Unlink);
    }

    static string NameOf(AuthThirdPartyType platform) => platform switch
    {
        AuthThirdPartyType.Facebook => "Facebook",
        AuthThirdPartyType.GooglePlayService => "Google",
        AuthThirdPartyType.Apple => "Apple",
        _ => "",
    };

    void CloseWhenDone()
    {
        // A tap during a request is ignored rather than kept for later.
        if (!_requests.IsBusy) CloseView();
    }

    void ShowState()
    {
        // Of the two panels exactly one shows, so the unlink button and the sign-in buttons are
        // not offered together.
        View.BindingInfo.Object.SetActive(!player.IsBindingAny());
        View.UnBindInfo.Object.SetActive(player.IsBindingAny());
    }

    void OnSignedIn(SocialLoginSignal signal)
    {
        var (platform, id) = (signal.Platform, signal.IDReturn);
        // A failed sign-in ends here and the server is not asked.
        if (!signal.Succeed)
        {
            ToastManager.Warn(ScriptLocalization.login_failed);
            return;
        }
        _requests.Ask<SCCheckThirdPartyAccount>(new CSCheckThirdPartyAccount(platform, id), reply =>
        {
            // The answer decides how to go on: an unused account is linked, one with a player of
            // its own needs consent first. If the link already exists, only the local record is
            // brought up to date and nothing more is sent.
            switch (reply.CodeStatus)
            {
                case SCCheckThirdPartyAccount.CodeStatus_NotBinding: Link(platform, id).Forget(this); break;
                case SCCheckThirdPartyAccount.CodeStatus_BindingExist: AskToSwitch(platform, id); break;
                case SCMessage.Code_AccountAlreadyLinked:
                    player.SetBindThirdParty(platform, id);
                    ShowState();
                    break;
                default: ToastManager.Warn($"{ScriptLocalization.server_error} #{reply.CodeStatus}"); break;
            }
        });
    }

    /// <summary>Somebody else's progress would take the place of the one here.</summary>
    void AskToSwitch(AuthThirdPartyType platform, string id) =>
        screens.OpenScreen<CWWithDescriptionPresenter, CWWithDescriptionModel>(new CWWithDescriptionModel
        {
            title = ScriptLocalization.notice,
            description = View.World.Texts.Format("account_bind_warning", NameOf(platform)),
            yesTMP = ScriptLocalization.accept,
            noTMP = ScriptLocalization.cancel,
            hideButtons = false,
            callback = isSure =>
            {
                // On refusal nothing has been linked yet, so there is nothing to undo.
                if (isSure) Link(platform, id).Forget(this);
            },
        });

    async Task Link(AuthThirdPartyType platform, string id)
    {
        // Begun before the await, so that IsBusy holds the popup open while the link is being
        // made.
        var end = _requests.Wait();
        int status = await link.Link(platform, id);
        // An answer that no longer counts changes nothing on the screen, whatever its status.
        if (!end()) return;
        switch (status)
        {
            // Only a link to the present player takes over the platform's name and picture. When
            // an existing account was found, the player just gets a message, and that account's
            // own name is left alone.
            case SCMessage.Code_Success: TakeName(platform, id); break;
            case SCLinkWithThirdParty.Code_SuccessBindWithExistAccount: ToastManager.Say(ScriptLocalization.bind_success); break;
            case AccountLink.Unanswered: ToastManager.Warn(ScriptLocalization.server_timedout); break;
            default: ToastManager.Warn($"{ScriptLocalization.server_error} #{status}"); break;
        }
    }

    void TakeName(AuthThirdPartyType platform, string id)
    {
        ToastManager.Say(ScriptLocalization.bind_success);
        ShowState();
        // The profile comes through a callback, so the link is already announced and shown by the
        // time name and picture are filled in.
        signIn.GetProfile(platform, id, (picture, name) =>
        {
            if (picture.Length > 0) ShowPicture(picture);
            string own = name.Trim();
            // The cut can leave a blank at the end, hence the second trim. If the limit were 5,
            // "Anna Lee" would become "Anna " and then "Anna".
            if (own.Length > UIServices.MAX_CHARACTER_NAME) own = own[..UIServices.MAX_CHARACTER_NAME].TrimEnd();
            if (own.Length > 0) player.SetUserDisplayName(own);
            // Sends the name that the record now holds, so a blank platform name leaves the
            // earlier one in use. Without any name nothing is sent.
            if (player.GetUserDisplayName() is { Length: > 0 } shown) network.SendMessage(new CSUpdateSocialData(picture, shown));
        });
    }

    void Unlink()
    {
        // Facebook is looked at first, so with both linked one tap undoes Facebook alone.
        AuthThirdPartyType? linked = player.IsBinding(AuthThirdPartyType.Facebook) ? AuthThirdPartyType.Facebook
            : player.IsBinding(AuthThirdPartyType.GooglePlayService) ? AuthThirdPartyType.GooglePlayService
            : null;
        if (linked is not { } platform) return;
        _requests.Ask<SCUnBindWithThirdParty>(new CSUnBindWithThirdParty(platform), static reply => reply.CodeStatus, reply =>
        {
            // The picture belonged to the linked account, so it goes together with the link.
            ShowPicture(null);
            // The empty ID clears the link, and the sequence from the reply is stored with it.
            // This has to come before ShowState, which reads the link from the record.
            player.SetBindThirdParty(platform, "", reply.NewSequence);
            ShowState();
            // From now on it knows him by his device alone, and its copy has to say so.
            network.LogInAgain();
        });
    }

    /// <summary>On the card at home, too.</summary>
    void ShowPicture(string? address)
    {
        player.SetAvatarURL(address);
        View.World.Scenes.FindFirst<HomePanelPresenter>()?.UpdateAvatar();
    }
}

public sealed class BindingThirdPartyView : BaseView
{
    [Setting] public ServerGate Gate { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }

    [Setting("Shown until the server has answered.")] public UIRect LoadingObj { get; private set; }

    [Setting("While nothing is linked.")] public UIRect BindingInfo { get; private set; }

    [Setting] public Button FacebookBindingBtn { get; private set; }

    [Setting] public Button GoogleBindingBtn { get; private set; }

    [Setting("While an account is linked.")] public UIRect UnBindInfo { get; private set; }

    [Setting] public Button UnBindBtn { get; private set; }
}
