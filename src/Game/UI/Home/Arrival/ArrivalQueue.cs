using Drellix.Game.UI.Battle;
using Drellix.Game.UI.Shop;
using Drellix.Game.UI.Social;
using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.UI.Home;

/// <summary>
/// Opens what waits for the player at home, one screen after the other: first what was asked for before he came, then what
/// is due. A screen that cannot open is passed over.
/// </summary>
public sealed class ArrivalQueue(
    SignalBus signalBus, IScreenManager screenManager, GameClientTracker tracker, UserRecordManager player, SpecialIAPHandler offers, PackageOffers packages)
{
    /// <summary>Seconds for which home is seen before a screen opens, and after offers came.</summary>
    const float LookTime = 0.15f, OfferTime = 0.1f;

    /// <summary>Seconds in which a screen that has closed opens what it led to.</summary>
    const float ResultTime = 0.1f;

    /// <summary>Seconds until another tab is in view.</summary>
    const float SlideTime = 0.2f;

    const int OfferCount = 2;

    bool _attendanceCheckOpened, _promotedLevelOpened;

    /// <summary>Offers were looked for since the home screen opened.</summary>
    bool _hasLooked;

    /// <summary>An offer has come since the player is home.</summary>
    bool _hasOffered;

    /// <summary>What opens next is an offer.</summary>
    bool _areOffersNext;

    /// <summary>The home screen has opened, perhaps again.</summary>
    public void StartVisit() => _hasLooked = false;

    /// <summary>Lasts until nothing is left to open.</summary>
    public async Task Run(HomeScreenPresenter home, CancellationToken token)
    {
        // It holds for this way home only: whoever is faster than the queue may be in the next battle before its end.
        var wanted = tracker.TabAtHome;
        tracker.TabAtHome = null;
        AddLoginRewards();
        if (!IsContainTutorial()) UnfinishedLessons.Add(tracker, player);
        await Delay.Frames(2, token);
        MakeRoom();
        while (tracker.HasScreenToOpen || AddWhatIsDue())
        {
            if (_areOffersNext)
            {
                await Delay.RealSeconds(OfferTime, token);
                await Delay.Until(() => screenManager.CurrentScreen == home, token: token);
                // Whoever has taken another offer meanwhile is left alone.
                if (!tracker.HasScreenToOpen) continue;
            }
            var next = tracker.GetScreenToOpen();
            await Show(next, home, token);
            tracker.RemoveScreen(next.Type);
            // Nothing covers what an offer has brought.
            await Delay.RealSeconds(ResultTime, token);
            await Delay.Until(() => screenManager.CurrentScreen is not { IsPopup: true }, token: token);
        }
        if (wanted is not { } tab || CanvasTutorials.IsBusy) return;
        signalBus.Fire(new ChangeTabSignal { targetTab = tab });
    }

    /// <summary>Until it has closed.</summary>
    async Task Show(ScreenData next, HomeScreenPresenter home, CancellationToken token)
    {
        // Its template comes meanwhile, so that it opens at once after the look for a lesson. A view that came early would grow unseen.
        screenManager.LoadTemplate(next.Type).Forget(next.Type.Name);
        if (next.Wait) await Delay.RealSeconds(LookTime, token);
        await Delay.NextFrame(token);
        // Whoever was faster may have come to a lesson in another tab. It leaves him at what he is to use.
        if (CanvasTutorials.IsBusy) await Delay.Until(() => !CanvasTutorials.IsBusy && screenManager.CurrentScreen == home, token: token);
        if (next.InTab != home.GetCurrentTab())
        {
            signalBus.Fire(new ChangeTabSignal { targetTab = next.InTab });
            await Delay.RealSeconds(SlideTime, token);
        }
        if (next.ActionBeforeOpen is { } before)
        {
            before();
            await Delay.NextFrame(token);
        }
        await OpenUntilClosed(next, token);
    }

    async Task OpenUntilClosed(ScreenData next, CancellationToken token)
    {
        bool hasClosed = false;
        void OnHide(ScreenHideSignal signal) => hasClosed |= signal.ScreenPresenter.GetType() == next.Type;
        signalBus.Subscribe<ScreenHideSignal>(OnHide);
        try
        {
            if (await screenManager.OpenScreen<IScreenPresenter>(next.Type, next.Model) is null) return;
            if (next.ActionAfterOpen is { } after)
            {
                await Delay.NextFrame(token);
                after();
            }
            await Delay.Until(() => hasClosed, token: token);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error(error, next.Type.Name);
        }
        finally
        {
            signalBus.Unsubscribe<ScreenHideSignal>(OnHide);
        }
    }

    /// <summary>They come after the level map, but before all else.</summary>
    void AddLoginRewards()
    {
        if (player.CanRefreshLoginReward() && player.CanClaimLoginReward())
        {
            tracker.RemoveScreen(typeof(RatingPresenter));
            if (tracker.ContainScreen(typeof(SelectLevelPresenter))) tracker.AddScreenToOpen(typeof(FirstLoginIntervalPresenter));
            else tracker.AddScreenToTopOpen(typeof(FirstLoginIntervalPresenter));
        }
        // Before his first victory a new player sees one calendar. The dot of the other one calls.
        bool isBeginner = player.GetTutorialState((int)TutorialIndex.IntroGuide) && player.GetMaxReachedLevel() == 0;
        if (!player.CanCheckMonthlyLogin() || isBeginner) return;
        tracker.AddScreenToOpen(typeof(CheckMonthlyRewardPresenter));
        tracker.RemoveScreen(typeof(RatingPresenter));
    }

    /// <summary>A tutorial has the player for itself, and offers come before a return to the map or to a mission.</summary>
    void MakeRoom()
    {
        bool isTutorial = IsContainTutorial();
        bool areOffersComing = !offers.IsTempHideRecommendIAP && !offers.ShowRecommended && tracker.CurrentLevel >= 0 && offers.GetPacksOnSale().Count > 0;
        if (!isTutorial && !areOffersComing) return;
        tracker.RemoveScreen(typeof(SelectLevelPresenter));
        tracker.RemoveScreen(typeof(RatingPresenter));
        if (isTutorial)
        {
            tracker.RemoveScreen(typeof(FirstLoginIntervalPresenter));
            tracker.RemoveScreen(typeof(CheckMonthlyRewardPresenter));
        }
        if (tracker.GetTotalScreens() > 1) tracker.RemoveScreen(typeof(UIMissionInfoPresenter));
    }

    /// <summary>The first of what a visit brings by itself; false when that is nothing.</summary>
    bool AddWhatIsDue()
    {
        _areOffersNext = false;
        if (IsContainTutorial()) return false;
        // Whoever has just taken the pack has seen its calendar.
        if (!_attendanceCheckOpened && !screenManager.IsExistPresenter<CheckAttendancePresenter>() && offers.IsAttendanceRewardEnable())
        {
            _attendanceCheckOpened = true;
            tracker.AddScreenToTopOpen(typeof(CheckAttendancePresenter));
        }
        else if (tracker.WinZone >= 0)
        {
            packages.Add(PackageOffers.ChapterCompletion, tracker.WinZone);
            tracker.SetWinZone(-1);
        }
        else if (player.CheckToRefreshPromotedLevel())
        {
            if (_promotedLevelOpened) return false;
            _promotedLevelOpened = true;
            tracker.AddScreenToOpen(typeof(AccountLvUpPresenter));
        }
        else if (!_promotedLevelOpened && !_hasLooked && !_hasOffered)
        {
            _hasLooked = true;
            packages.AddRecommended(OfferCount);
            _areOffersNext = tracker.HasScreenToOpen;
            _hasOffered = _areOffersNext;
        }
        return tracker.HasScreenToOpen;
    }

    bool IsContainTutorial() => CanvasTutorials.IsBusy || tracker.IsContainScreenWithString("Tutorial");
}
