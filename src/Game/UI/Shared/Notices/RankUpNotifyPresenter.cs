/*
 * Stages the notice in two steps: SetDataNotify hides the badge and sets it aside, then
 * OnCompleteAnimation shows it, slides it to rest and has the message typed.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Shared;

/// <summary>Tells of a new account level, with the badge of its rank.</summary>
[PopupInfo("RankUpNotify", isCloseWhenTapOutside: false, mustHaveBlurBackground: false)]
public sealed class RankUpNotifyPresenter(SignalBus signalBus, AccountLevelBlueprint levels)
    : BaseNotifyConfirmPresenter<RankUpNotifyView, RankUpNotify>(signalBus)
{
    /// <summary>Seconds until the badge makes way, and of its way.</summary>
    const float LookTime = 1, SlideTime = 0.4f;

    /// <summary>
    /// NaN until the first notice. The place is read only once, because later the badge may still
    /// stand aside by StartX, and the offset would add up.
    /// </summary>
    float _restX = float.NaN;

    UIRect Place => (UIRect)View.RankUpGroup.Transform;

    protected override void SetDataNotify(RankUpNotify model)
    {
        View.RankTMP?.Write(levels.GetRankWithLevel(model.level));
        Place.Object.Hide();
        Place.KillTweens();
        if (float.IsNaN(_restX)) _restX = Place.AnchoredPosition.X;
        Place.AnchoredPosition = Place.AnchoredPosition with { X = _restX + View.StartX };
        View.TmpToast.Text = "";
    }

    protected override void OnCompleteAnimation()
    {
        base.OnCompleteAnimation();
        var (level, message) = (Model!.level, Model.content);
        Place.Object.Show();
        View.RankUpGroup.SetAccountLevel(level);
        View.RankUpGroup.PlayAnim();
        // The badge stands for 1 s and slides for 0.4 s, so typing starts after about 1.4 s.
        Place.SlideTo(Axis.X, _restX, SlideTime).On(Clock.Real).After(LookTime).OnComplete(() => View.WriterDialog.Type(message));
    }
}
