using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Shop;

/// <summary>Shows a draw: a crate opens, cards fly out of it and turn round one after the other, the best one last.</summary>
public sealed class AnimationGachaOverview : Component
{
    /// <summary>Seconds between two cards: as they fly, and as they turn.</summary>
    const float FlyGap = 0.06f, TurnGap = 0.12f;

    /// <summary>Seconds: to look at the backs, and before the last card.</summary>
    const float LookTime = 0.45f, DrumRoll = 0.45f;

    /// <summary>Seconds for the last card, and for somebody who turns on.</summary>
    const float EndTime = 0.5f, ExchangeTime = 1.5f;

    [Setting("All that is shown.")] UIRect _overlay;
    [Setting] GachaChest _chest;
    [Setting("The last one is for the best.")] GachaCard[] _cards = [];
    [Setting("For a single draw.")] GachaCard _alone;
    [Setting("Comes with each draw.")] GachaRewardInfo _extra;
    [Setting("Leads on to the list.")] Button _skipBtn;

    [Inject] readonly IScreenManager _screenManager;

    DrawnReward[] _drawn = [];

    protected override void OnCreated()
    {
        Listen<ShowAnimationGachaSignal>(ShowAnimationGacha);
        _skipBtn.OnClick.Add(OnClick_SkipBtn);
        _overlay.Object.Hide();
    }

    protected override void OnDisabled() => _overlay.Object.Hide();

    void ShowAnimationGacha(ShowAnimationGachaSignal signal)
    {
        _drawn = signal.rewards;
        // Who has left before the server answered gets the list at once.
        if (!IsOn)
        {
            ShowList();
            return;
        }
        StopRoutines();
        StartRoutine(Show());
    }

    IEnumerator<Wait> Show()
    {
        _overlay.Object.Show();
        _skipBtn.Object.Hide();
        _extra.SetActive(false);
        var cards = Deal();
        for (var opening = _chest.Open(); opening.MoveNext();) yield return opening.Current;
        foreach (var card in cards)
        {
            card.Fly(((UIRect)_chest.Transform).Centre);
            yield return Wait.RealSeconds(FlyGap);
        }
        yield return Wait.RealSeconds(LookTime);
        _chest.Leave();
        foreach (var card in cards)
        {
            bool isBest = card == cards[^1];
            yield return Wait.RealSeconds(isBest && cards.Count > 1 ? DrumRoll : TurnGap);
            card.StartRoutine(card.Turn());
        }
        bool isExchanged = _drawn.Any(drawn => drawn.Outcome == StaffOutcome.Exchanged);
        yield return Wait.RealSeconds(isExchanged ? ExchangeTime : EndTime);
        _extra.InitReward(_drawn[^1].Reward);
        _skipBtn.Object.Show();
    }

    /// <summary>The extra of the banner has no card. The best one gets the last place.</summary>
    List<GachaCard> Deal()
    {
        var drawn = _drawn[..^1].ToList();
        var best = drawn.MaxBy(each => each.Rarity)!;
        drawn.Remove(best);
        drawn.Add(best);
        if (drawn.Count == 1)
        {
            foreach (var card in _cards) card.Hide();
            _alone.Init(best);
            return [_alone];
        }
        _alone.Hide();
        int first = _cards.Length - drawn.Count;
        for (int i = 0; i < _cards.Length; i++)
        {
            if (i < first) _cards[i].Hide();
            else _cards[i].Init(drawn[i - first]);
        }
        return [.. _cards[first..]];
    }

    void OnClick_SkipBtn()
    {
        _overlay.Object.Hide();
        ShowList();
    }

    void ShowList() => _screenManager.OpenScreen<GachaResultPresenter, GachaResultModel>(
        new GachaResultModel { resourceRecords = Array.ConvertAll(_drawn, drawn => drawn.Reward) });
}
