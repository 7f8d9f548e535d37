/*
 * Shows one board at a time and keeps the fetched ones in _known until the popup closes. Opening
 * it binds a board, reports the player's power and points to the server, then fetches; a tab goes
 * through Show, which draws what is known and asks for the rest. Answers arrive in Take, which
 * stores them under the board that was asked for and redraws only if that board is still shown.
 * Since one request runs at a time, GoOn catches up when the player has moved on meanwhile.
 * Mission boards add a choice of mission, a countdown and the rules.
 */
namespace Drellix.Game.UI.Social;

/// <summary>A ranking: the first three in person, the others below, and the player's own place. Each board is fetched once an opening.</summary>
[PopupInfo("Ranking", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed class RankingPresenter(
    SignalBus signalBus, IScreenManager screens, UserRecordManager player, NetworkMessageManager network, SquadStats stats, PlayerCards cards)
    : BasePopupPresenter<RankingView, LeaderboardModel>(signalBus)
{
    /// <summary>By how much the list gives way to the choice of the mission, in canvas units.</summary>
    const float MissionBar = 124;

    /// <summary>
    /// A missing key means not fetched yet, while an entry with an empty list means that the server
    /// has answered and nobody is on the board.
    /// </summary>
    readonly Dictionary<Board, Ranks> _known = [];
    /// <summary>
    /// Choose disposes it for boards without missions and may start it again later, so it has to
    /// stay usable after Dispose.
    /// </summary>
    readonly AutoCountdownTimer _timer = new(999, 99999, 9999999);
    /// <summary>
    /// Two separate queues: each takes one request at a time, so loading a player's card does not
    /// hold up the fetching of a board, and each shows its own sign of waiting.
    /// </summary>
    readonly ServerRequests _requests = new(network), _inspecting = new(network);
    (float Top, float Height)? _list;
    /// <summary>
    /// Starts as Power with mission 0, which equals a real board. On a first opening only the
    /// missing entry in _known tells that nothing has been drawn yet.
    /// </summary>
    Board _shown;

    /// <summary>Two Minutes has none.</summary>
    public static bool HasBoard(MissionType mission) => mission is MissionType.Defense or MissionType.Interception;

    /// <summary>The next visit fetches them anew. Under the card of a player they stay as they were.</summary>
    public override void CloseView()
    {
        base.CloseView();
        _known.Clear();
    }

    public override void Dispose()
    {
        base.Dispose();
        _timer.Dispose();
        _requests.End();
        _inspecting.End();
    }

    protected override void BindData(LeaderboardModel model)
    {
        _requests.Begin(View.LoadingObject);
        _inspecting.Begin(View.LoadingPlayer);
        // Fired by the rows of the list, which know neither this presenter nor its requests.
        Listen<UIInspectOtherPlayerSignal>(signal => Inspect(signal.codePlayer));
        Listen<ChangeEndMissionSignal>(StartTimer);
        // A negative ExtraTab would match no mission tab, so -1 becomes 0.
        var board = new Board(model.Type, Math.Max(0, model.ExtraTab));
        // Back from under a card, the list still stands where the player left it.
        if (board == _shown && _known.ContainsKey(board)) StartTimer();
        else Choose(board);
        // Runs on a return from under a card too; the report is then sent again, but Fetch stops
        // at a board that is already known.
        TellAndFetch().Forget(this);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.CloseBtn.OnClick.Add(CloseView);
        // The gate calls this when the server knows the player again and no request is pending, so
        // a board that was skipped while offline is fetched then.
        View.Gate.FillWith(_requests, () => TellAndFetch().Forget(this));
        for (int i = 0; i < View.Tabs.Length; i++)
        {
            // The position of a tab is its LeaderBoardType, so the tabs must stand in the order of
            // the enum: 0 is Power, 2 is Mission.
            var type = (LeaderBoardType)i;
            View.Tabs[i].OnClick.Add(() => ChooseTab(type));
        }
        for (int i = 0; i < View.MissionTabs.Length; i++)
        {
            // The copy gives each handler its own number; the loop variable is shared, and all
            // handlers would see its final value.
            int mission = i;
            View.MissionTabs[i].OnClick.Add(() => Show(new Board(LeaderBoardType.Mission, mission)));
        }
        for (int i = 0; i < View.Leaders.Length; i++)
        {
            int place = i;
            View.Leaders[i].Button.OnClick.Add(() => InspectLeader(place));
        }
        View.DesBtn.OnClick.Add(ShowRules);
    }

    void ChooseTab(LeaderBoardType type)
    {
        // A tap on the open tab changes nothing, so the chosen mission stays; coming from another
        // tab, Mission starts with mission 0.
        if (type == LeaderBoardType.PvP) ToastManager.Say(ScriptLocalization._feature_coming_soon);
        else if (type != _shown.Type) Show(new Board(type, 0));
    }

    /// <summary>The boards are to know what the player has now, which the server takes only after both copies of him were compared.</summary>
    async Task TellAndFetch()
    {
        if (!View.Gate.IsOpen) return;
        // Marks the requests as busy during the wait. A tab chosen meanwhile is drawn but its Ask
        // is refused; the Fetch at the end then asks for whatever board is shown by that time.
        var end = _requests.Wait();
        await network.WhenInStep();
        // False once End has run, in which case nothing more is sent or fetched for this visit.
        if (!end()) return;
        network.SendNWUpdatePower();
        // Asked again after the wait: the points go out only if both copies are in step, the power
        // in either case.
        if (network.IsInStep) network.SendNWUpdateAchievementPoint();
        // The power leaves with the next frame.
        View.Later(Wait.Frames(2), Fetch);
    }

    void Show(Board board)
    {
        Choose(board);
        Fetch();
    }

    void Choose(Board board)
    {
        _shown = board;
        // A card of a player may cover this one; then it comes back as it was.
        (Model!.Type, Model.ExtraTab) = (board.Type, board.Mission);
        // Decides on the mission tabs, the rules button, the place of the list and the countdown,
        // which must change together.
        bool isMission = board.Type == LeaderBoardType.Mission;
        for (int i = 0; i < View.Tabs.Length; i++) View.Tabs[i].Chosen = i == (int)board.Type;
        for (int i = 0; i < View.MissionTabs.Length; i++) View.MissionTabs[i].Chosen = i == board.Mission;
        View.MissionBar.Object.SetActive(isMission);
        if (!isMission) View.MissionTimeCounter.Object.Hide();
        View.DesBtn.Object.SetActive(isMission);
        PlaceList(isMission);
        if (isMission) StartTimer();
        else _timer.Dispose();
        Fill();
    }

    void PlaceList(bool isMission)
    {
        var list = View.RankingScrollView.Transform as UIRect;
        // Remembers the list's place before its first move. Both layouts are worked out from these
        // values, so going back and forth between boards does not add up the shifts.
        _list ??= (list!.AnchoredPosition.Y, list.SizeDelta.Y);
        // For missions the list moves down and shrinks by the same amount, so its lower edge can
        // stay put with a pivot at the top: height 800 becomes 676.
        float way = isMission ? MissionBar : 0;
        list!.AnchoredPosition = list.AnchoredPosition with { Y = _list.Value.Top - way };
        list.SizeDelta = list.SizeDelta with { Y = _list.Value.Height - way };
    }

    void Fill()
    {
        // Leaves ranks null while the board is not fetched; the podium and the list are then drawn
        // empty until Take fills them.
        _known.TryGetValue(_shown, out var ranks);
        var all = ranks?.All ?? [];
        string icon = IconOf(_shown.Type);
        for (int i = 0; i < View.Leaders.Length; i++) View.Leaders[i].Show(all.ElementAtOrDefault(i), icon);
        // The rows continue the count of the podium: with three leaders, the first row has i = 0
        // and gets rank 3 + 0 + 1 = 4.
        View.RankingScrollView.LoadData([.. all.Skip(View.Leaders.Length).Select((info, i) =>
            new RankingCellData { info = info, rankOnBoard = View.Leaders.Length + i + 1, icon = icon })]);
        // The pattern needs an answer that is empty, so the hint stays hidden while the board is
        // still loading.
        View.EmptyObj.Object.SetActive(ranks is { All.Count: 0 });
        // Without an own entry from the server the rank is -1, drawn as a dash, beside the score
        // known on this side, which is 0 for missions.
        View.MyRankInfoCell.ShowMyRank(ranks?.Own ?? new MyRankingInfo { rank = -1, factorValue = OwnScore() }, icon, DescriptionOf(_shown.Type));
    }

    /// <summary>An answer does not say to which board it belongs, so the next one is asked for only after it.</summary>
    void Fetch()
    {
        if (!View.Gate.IsOpen || _known.ContainsKey(_shown)) return;
        // Kept for the callbacks, because _shown may have changed when the answer comes.
        var board = _shown;
        if (board.Type == LeaderBoardType.Mission)
            _requests.Ask<SCGetMissionRanking>(new CSGetMissionRanking(board.Mission), static reply => ServerRequests.StatusOf(reply.rankInfos),
                reply => Take(board, reply.myRankInfo, reply.rankInfos), () => GoOn(board));
        else
            _requests.Ask<SCGetLeaderBoard>(new CSGetLeaderBoard((int)board.Type), static reply => ServerRequests.StatusOf(reply.rankInfos),
                reply => Take(board, reply.myRankInfo, reply.rankInfos), () => GoOn(board));
    }

    void Take(Board board, MyRankingInfo? own, List<RankingInfo>? all)
    {
        // An answer without a list has already been turned into a failure by StatusOf. An empty
        // list is stored like any other, so the board is not asked for again in this opening.
        _known[board] = new Ranks(own, all ?? []);
        if (board == _shown) Fill();
        else GoOn(board);
    }

    /// <summary>The player may have gone to another board meanwhile.</summary>
    void GoOn(Board asked)
    {
        // If Power was asked for and the player went to Achievement, that Fetch was refused as
        // busy, and this one makes up for it. A failed board that is still shown is not asked for
        // again here, which keeps a lasting failure from looping.
        if (asked != _shown) Fetch();
    }

    void InspectLeader(int place)
    {
        // Nothing happens for a place that is empty or whose board has not arrived.
        if (_known.TryGetValue(_shown, out var ranks) && place < ranks.All.Count) Inspect(ranks.All[place].code);
    }

    void Inspect(int code)
    {
        // Codes of 1 and below open no card, whether they come from the podium or from a row.
        if (code > 1) cards.Inspect(code, _inspecting);
    }

    void StartTimer()
    {
        // ChangeEndMissionSignal can arrive while another board is shown, and the countdown must
        // not start there.
        if (_shown.Type != LeaderBoardType.Mission) return;
        // Both times are in seconds. An end that has passed or is unknown gives 0, which hides the
        // counter.
        long left = Math.Max(0, player.GetEndMissionTime() - TimeUtils.GetCurrentTimestampInSeconds());
        // Only the server knows when a week of missions ends.
        View.MissionTimeCounter.Object.SetActive(left > 0);
        // Writes the text at once, so that it does not depend on when the timer first reports.
        ShowTime(left);
        _timer.StartCountDownFromTimestamp(player.GetEndMissionTime(), ShowTime);
    }

    void ShowTime(long left) => View.TimeTMP.Text = View.World.Texts.Format("refresh_in_x", TimeUtils.GetTimeLeftText(left));

    /// <summary>
    /// The index of the mission tab is read as a MissionType, so the tabs must follow the order of
    /// that enum.
    /// </summary>
    void ShowRules() => screens.OpenScreen<MissionRankingPresenter, MissionRulesModel>(new MissionRulesModel((MissionType)_shown.Mission));

    long OwnScore() => _shown.Type switch
    {
        LeaderBoardType.Power => stats.GetTotalPowerOfAll(),
        LeaderBoardType.Achievement => player.GetAchievementPoints(),
        _ => 0,
    };

    static string IconOf(LeaderBoardType type) => type switch
    {
        LeaderBoardType.Power => "power",
        LeaderBoardType.Achievement => "achievement-point",
        _ => "medal",
    };

    static string DescriptionOf(LeaderBoardType type) => LocalizationManager.GetTranslation(type switch
    {
        LeaderBoardType.Power => "ranking_power_desc",
        LeaderBoardType.Achievement => "ranking_achievement_desc",
        _ => "ranking_des",
    });

    /// <summary>
    /// Compared by value, which both the lookup in _known and the test against _shown rely on.
    /// </summary>
    readonly record struct Board(LeaderBoardType Type, int Mission);

    sealed record Ranks(MyRankingInfo? Own, List<RankingInfo> All);
}

public sealed class RankingView : BaseView
{
    [Setting] public ServerGate Gate { get; private set; }

    [Setting] public Button CloseBtn { get; private set; }

    [Setting("Power, achievements, missions, duels.")] public Button[] Tabs { get; private set; } = [];

    [Setting("Holds the choice of the mission.")] public UIRect MissionBar { get; private set; }

    [Setting("One for each mission.")] public Button[] MissionTabs { get; private set; } = [];

    [Setting("Shown until the server has sent a board.")] public UIRect LoadingObject { get; private set; }

    [Setting("Shown until the server has sent the card of a player.")] public UIRect LoadingPlayer { get; private set; }

    [Setting("From the first place on.")] public LeaderView[] Leaders { get; private set; } = [];

    [Setting] public AdvanceListScrollView RankingScrollView { get; private set; }

    [Setting("Shown for a board without players.")] public UIRect EmptyObj { get; private set; }

    [Setting] public MyRankInfoCell MyRankInfoCell { get; private set; }

    [Setting("Until the missions begin anew.")] public UIRect MissionTimeCounter { get; private set; }

    [Setting] public TextWidget TimeTMP { get; private set; }

    [Setting("Explains the mission.")] public Button DesBtn { get; private set; }
}
