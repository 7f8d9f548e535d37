/*
 * Lets the player choose one to five stars and acts when he confirms. BindData starts the count at
 * five, and OpenView lights the stars one after another without touching that count. A tap on a
 * star stops this animation and sets _nofStar, which OnClickRateUs reads: below five it only gives
 * thanks, at five it adds the cash, opens the store page and shows the reward.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Shared;

namespace Drellix.Game.UI.Home;

/// <summary>Asks how the game is liked. Who likes it best is led to the page of the game and gets something for it.</summary>
[PopupInfo("Rating", isCloseWhenTapOutside: false)]
public sealed class RatingPresenter(SignalBus signalBus, UserRecordManager userRecordManager, IScreenManager screenManager, GameSettings gameSettings)
    : BasePopupPresenter<RatingView>(signalBus)
{
    const int MaxStar = 5;

    /// <summary>Seconds from one star to the next.</summary>
    const float StarPause = 0.05f;

    const float PunchTime = 0.1f;

    static readonly ResourceRecord _freeCash = new(ResourceType.Cash, 0, 50);

    /// <summary>
    /// The rating that counts on confirming, from 1 to 5. While the opening animation runs, fewer
    /// stars may be lit than it says.
    /// </summary>
    int _nofStar;

    public override void BindData() => _nofStar = MaxStar;

    public override void OpenView()
    {
        base.OpenView();
        ShowStars(0);
        View.StartRoutine(PlayAnimation());
    }

    protected override void OnViewReady()
    {
        base.OnViewReady();
        View.RateBtn.OnClick.Add(OnClickRateUs);
        View.LaterBtn.OnClick.Add(CloseView);
        for (int i = 0; i < View.Stars.Count; i++)
        {
            // A fresh variable in each pass. The handlers would otherwise share the loop's one i
            // and read its final value.
            int number = i + 1;
            View.Stars[i].Button.OnClick.Add(() => ClickStar(number));
        }
    }

    IEnumerator<Wait> PlayAnimation()
    {
        for (int lit = 1; lit <= MaxStar; lit++)
        {
            yield return Wait.RealSeconds(StarPause);
            ShowStars(lit);
            Punch(lit - 1);
        }
    }

    void ClickStar(int number)
    {
        // The opening animation would otherwise go on and light stars beyond the chosen one.
        View.StopRoutines();
        _nofStar = number;
        ShowStars(number);
        for (int i = 0; i < number; i++) Punch(i);
    }

    void ShowStars(int lit)
    {
        for (int i = 0; i < View.Stars.Count; i++) View.Stars[i].Star.Colour = View.ColourOf(i < lit);
    }

    void Punch(int index)
    {
        var star = View.Stars[index].Star.Rect;
        // A quick second tap can come in the middle of a punch. Ending it and going back to full
        // size keeps the star from staying enlarged.
        star.KillTweens();
        star.LocalScale = Vector3.One;
        star.PunchScale(new Vector3(0.1f), PunchTime, vibrato: 1).On(Clock.Real).WithEase(Ease.Linear);
    }

    void OnClickRateUs()
    {
        // Runs for any number of stars, before the paths part.
        gameSettings.RateGame();
        CloseView();
        if (_nofStar < MaxStar)
        {
            screenManager.OpenScreen<ToastCWPresenter, ConfirmWindowBaseModel>(new ConfirmWindowBaseModel { title = ScriptLocalization.thank_rate });
            return;
        }
        // Added and saved before the store page opens, so the reward does not depend on what
        // happens there.
        userRecordManager.AddResource(_freeCash, "rate_game");
        userRecordManager.Save();
        StorePage.Open();
        ShowCash();
    }

    void ShowCash()
    {
        AudioManager.Play2DSfx("ui_loot_box_open");
        screenManager.OpenScreen<ReceivedResourcePresenter, ReceiveResourceModel>(new ReceiveResourceModel
        {
            resource = _freeCash,
            callback = _ => FlyManager.Instance.ShowFlyToMeter(Currency.Cash, View.RectTransform.Position),
        });
    }
}
