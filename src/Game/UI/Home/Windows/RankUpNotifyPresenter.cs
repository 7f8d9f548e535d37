/*
 * Shows the badge of a new account level and then writes the message. SetDataNotify prepares the
 * notice: it picks the badge, hides it and shifts it aside by StartX. OnCompleteAnimation then
 * pops the badge up, slides it back to its place and starts the writer when the slide has ended.
 */
using Drellix.Engine.Tweens;
using Drellix.Game.UI.Home.Icons;

namespace Drellix.Game.UI.Home.Windows;

/// <summary>Tells of a new account level, with the badge of its rank.</summary>
[PopupInfo("RankUpNotify", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed class RankUpNotifyPresenter(SignalBus signalBus, AccountLevelBlueprint levels, AccountLevelIconSO icons)
    : BaseNotifyConfirmPresenter<RankUpNotifyView, RankUpNotify>(signalBus)
{
    const int LevelsPerRank = 10;

    /// <summary>Seconds: of the badge's appearance, until it makes way, and of its way.</summary>
    const float PopTime = 0.4f, LookTime = 1, SlideTime = 0.4f;

    /// <summary>
    /// The X at which the badge rests; NaN until the first notice has measured it.
    /// </summary>
    float _restX = float.NaN;

    protected override void SetDataNotify(RankUpNotify model)
    {
        if (View.RankTMP is { } text) text.Text = $"{levels.GetRankWithLevel(model.level)}";
        // Ten levels share a badge and badges count from 1: level 10 gives 9 / 10 + 1 = 1, level
        // 11 gives 10 / 10 + 1 = 2.
        View.Badge.Icon = icons.GetItemWithID((model.level - 1) / LevelsPerRank + 1);
        View.Place.Object.Hide();
        View.Place.KillTweens();
        // Measured only once, before the first shift. A notice that came while the badge was still
        // aside would otherwise take that for its place.
        if (float.IsNaN(_restX)) _restX = View.Place.AnchoredPosition.X;
        View.Place.AnchoredPosition = View.Place.AnchoredPosition with { X = _restX + View.StartX };
        View.TmpToast.Text = "";
    }

    protected override void OnCompleteAnimation()
    {
        base.OnCompleteAnimation();
        View.Place.Object.Show();
        View.Place.LocalScale = Vector3.Zero;
        View.Place.ScaleTo(1, PopTime).On(Clock.Real).WithEase(Ease.OutBack);
        // Kept in a local, so that the delayed callback writes this notice's text whatever Model
        // holds by then.
        string message = Model!.content;
        View.Place.SlideTo(Axis.X, _restX, SlideTime).On(Clock.Real).After(LookTime).OnComplete(() => View.WriterDialog.Type(message));
    }
}
