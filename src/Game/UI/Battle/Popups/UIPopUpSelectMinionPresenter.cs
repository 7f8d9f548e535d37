/*
 * Runs a chain of choices between minion cards while the battle is paused. BindData starts the
 * chain, NextChoice and MakeOffers deal the cards, and a tap goes through OnSelect_Minion to Take,
 * which either deals again or closes the popup and spawns everyone chosen. _openTime counts the
 * choices left and decides whether the pause outlives Dispose. InTransition locks taps and rerolls
 * from a choice until the next cards have grown.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>Three freed prisoners offer to ride along. The bonus of the chosen one counts at once, he himself comes when the popup closes.</summary>
[PopupInfo("UIPopUpSelectMinion", isCloseWhenTapOutside: false)]
public sealed class UIPopUpSelectMinionPresenter(
    SignalBus signalBus, GameClientTracker tracker, InGamePlayerStatModifier statModifier, PrisonerMinionRankingBlueprint rankings, TimeWrapper time,
    PlayerTransform squad)
    : BasePopupPresenter<UIPopUpSelectMinionView>(signalBus), IRehearsing
{
    /// <summary>Size and opacity of cards: as they come, when chosen, when not.</summary>
    const float SmallScale = 0.5f, ChosenScale = 1.12f, OtherScale = 0.9f, OtherAlpha = 0.35f;

    /// <summary>
    /// _selectPresets runs parallel to View.SelectItems, so a card's index finds its offer;
    /// _spawnMinionList gathers the choices of the whole chain.
    /// </summary>
    readonly List<MinionStatPreset> _selectPresets = [], _spawnMinionList = [];
    /// <summary>
    /// The index is the rarity, as in BonusOf.
    /// </summary>
    readonly float[] _rankingWeight = [.. Enumerable.Range(0, rankings.Count).Select(rarity => rankings[rarity].RateWeight)];

    /// <summary>Choices that are left; 0 while it is closed.</summary>
    int _openTime;
    bool _watchAds;

    /// <summary>Cards are moving, and taps do nothing.</summary>
    public bool InTransition { get; private set; }

    public IReadOnlyList<MinionStatPreset> Offers => _selectPresets;

    /// <summary>
    /// With Rehearse, which starts at 0, the cards are shown from three different first faces.
    /// </summary>
    IEnumerable<Action> IRehearsing.Rest => [() => ShowFaces(1), () => ShowFaces(2)];

    /// <summary>
    /// Has to come after BindData: a count raised earlier would make BindData return without
    /// dealing cards. One prison that opens the popup and two that waited give 1 + 2 = 3 choices.
    /// </summary>
    public void AddSelectTimes(int times) => _openTime += times;

    /// <summary>Also when an ad that lay above it has closed.</summary>
    public override void BindData()
    {
        time.PauseFor(this);
        // Somebody's first minutes are no place for ads.
        View.ReRollBtn.Object.SetActive(!tracker.IsTutorialLevel);
        // Choices are left when the popup comes back from under an ad; its cards, chosen minions
        // and used reroll must then stay as they are.
        if (_openTime > 0) return;
        _openTime = 1;
        _spawnMinionList.Clear();
        NextChoice(isNew: false);
    }

    public void Rehearse() => ShowFaces(0);

    public override bool EscapeAction() => false;

    /// <summary>
    /// While choices are left the popup is only covered, so the battle stays paused. Take brings
    /// the count to 0 before it closes the view, and the pause ends.
    /// </summary>
    public override void Dispose()
    {
        if (_openTime <= 0) time.UnpauseFor(this);
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.ReRollBtn.OnClick.Add(Reroll);
        for (int i = 0; i < View.SelectItems.Length; i++)
        {
            // The lambda needs its own copy; all cards would otherwise share i and report its
            // value after the loop.
            int index = i;
            View.SelectItems[i].Wire(() => OnSelect_Minion(index));
        }
    }

    /// <summary>Any face may come first on any card.</summary>
    void ShowFaces(int first)
    {
        for (int i = 0; i < View.SelectItems.Length; i++)
        {
            // The remainder wraps round the list: with three gun types and first = 2, the cards
            // show types 2, 0 and 1.
            var gun = MinionStatPreset.GunTypes[(first + i) % MinionStatPreset.GunTypes.Length];
            View.SelectItems[i].Show(new MinionStatPreset(gun, MinionBuffType.Damage, MinionRarityRank.Bronze), 0, isNew: false);
        }
    }

    void OnSelect_Minion(int index)
    {
        if (InTransition) return;
        UIServices.PlaySoundClick();
        // Stays set through the animation and Take, so a second tap can't take another bonus.
        InTransition = true;
        var chosen = View.SelectItems[index];
        View.SelectedHighlight.Object.Show();
        View.SelectedHighlight.Cover(chosen.Rect);
        View.SelectedHighlight.LocalScale = Vector3.One;
        chosen.Choose();
        // Runs on real time because the battle is paused.
        var sequence = View.World.Tweens.Sequence(View).On(Clock.Real).Append(chosen.Rect.ScaleTo(ChosenScale, 0.3f).WithEase(Ease.OutBack))
            .Join(View.SelectedHighlight.ScaleTo(ChosenScale, 0.3f).WithEase(Ease.OutBack));
        foreach (var card in View.SelectItems)
            if (card != chosen) sequence.Join(card.Rect.FadeTo(OtherAlpha, 0.25f)).Join(card.Rect.ScaleTo(OtherScale, 0.25f));
        // Take follows about 0.75 seconds after the tap: 0.3 for the growth and 0.45 of rest.
        sequence.Interval(0.45f).Call(() => Take(_selectPresets[index]));
    }

    void Take(MinionStatPreset chosen)
    {
        // Pairs bonuses with stats just as BonusOf pairs them with columns; a new MinionBuffType
        // needs an arm in both, or it counts as attack speed.
        var kind = chosen.BuffType switch
        {
            MinionBuffType.MaxHP => BuffType.MaxHP,
            MinionBuffType.Damage => BuffType.Attack,
            _ => BuffType.AttackSpeed,
        };
        statModifier.ReceiveEffect(kind, new StatModifier(BonusOf(chosen), StatModType.PercentAdd));
        _spawnMinionList.Add(chosen);
        _openTime--;
        if (_openTime > 0)
        {
            // InTransition is left set here, as ShowVisual takes it over and clears it when the
            // new cards have grown.
            NextChoice(isNew: true);
            return;
        }
        InTransition = false;
        CloseView();
        foreach (var minion in _spawnMinionList) PrisonMinionSpawner.Instance.SpawnMinion(minion.GunType, (int)minion.RarityRank);
        if (UITextDamageManager.Exists)
            UITextDamageManager.Instance.ShowTextFollow(ScriptLocalization.pow_rides_along, squad.Squad, DamageType.RescuePrisoner);
    }

    /// <summary>
    /// Gives the reroll back, so each choice of a chain has its own.
    /// </summary>
    void NextChoice(bool isNew)
    {
        _watchAds = false;
        View.ReRollBtn.Rect.Grey = 0;
        MakeOffers(isNew);
    }

    /// <summary>
    /// Draws again until neither vehicle nor bonus repeats. The loop can end only if there are at
    /// least as many of both as there are cards.
    /// </summary>
    void MakeOffers(bool isNew)
    {
        _selectPresets.Clear();
        foreach (var card in View.SelectItems)
        {
            var preset = MinionStatPreset.Randomize(_rankingWeight);
            // Three of the same vehicle or bonus would be no choice.
            while (_selectPresets.Exists(other => other.GunType == preset.GunType || other.BuffType == preset.BuffType))
                preset = MinionStatPreset.Randomize(_rankingWeight);
            _selectPresets.Add(preset);
            card.Show(preset, BonusOf(preset), isNew);
        }
        ShowVisual();
    }

    /// <summary>Card after card grows.</summary>
    void ShowVisual()
    {
        InTransition = true;
        View.SelectedHighlight.Object.Hide();
        var sequence = View.World.Tweens.Sequence(View).On(Clock.Real);
        // All cards start together but take 0.3, 0.4, 0.5 seconds and so on, so they arrive one
        // after another; taps count again after the slowest.
        float duration = 0.3f;
        foreach (var card in View.SelectItems)
        {
            // The choice before may have left this card faded and at another size.
            card.Rect.Alpha = 1;
            card.Rect.LocalScale = new Vector3(SmallScale);
            sequence.Join(card.Rect.ScaleTo(1, duration).WithEase(Ease.OutBack));
            duration += 0.1f;
        }
        sequence.Call(() => InTransition = false);
    }

    /// <summary>Percent.</summary>
    float BonusOf(MinionStatPreset preset)
    {
        var row = rankings[(int)preset.RarityRank];
        return preset.BuffType switch
        {
            MinionBuffType.MaxHP => row.BonusMaxHP,
            MinionBuffType.Damage => row.BonusDamage,
            _ => row.BonusAttackSpeed,
        };
    }

    void Reroll()
    {
        if (InTransition) return;
        if (_watchAds) ToastManager.Say(ScriptLocalization.already_claimed);
        else if (!AdsManager.Instance.IsAdReady) SayNoAds();
        else AdsManager.Instance.ShowRewardedAd(OnRerollAd, SayNoAds, tracker.CurrentLevel, tracker.CurrentLevelDifficulty, "ad_roll_minion");
    }

    /// <summary>
    /// Runs only once the ad has paid out, so a failed ad doesn't use up the reroll. _openTime is
    /// untouched: new cards cost no choice.
    /// </summary>
    void OnRerollAd()
    {
        _watchAds = true;
        View.ReRollBtn.Rect.Grey = 1;
        MakeOffers(isNew: true);
    }

    static void SayNoAds() => ToastManager.Warn(ScriptLocalization.no_ads_available);
}
