/*
 * Runs the reveal of the reward window: the title rises, then the cells appear while the
 * decorations fill, and at the end the window may be closed. RewardInfoPresenter fills the group
 * first, then calls ShowAnim, and asks CanEscape before it closes. The group reports its end
 * through OnAllShown.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Home;

public sealed class PopupRewardInfo : BaseView
{
    /// <summary>Canvas units that the title rises, and seconds that it takes.</summary>
    const float TitleHeight = 500, TitleTime = 0.4f;

    /// <summary>Seconds.</summary>
    const float FillTime = 0.2f;

    [Setting] AdvanceGroup advanceGroup;
    [Setting("Starts in the middle and rises.")] UIRect _title;
    [Setting("Of the title.")] Easing _curveAnimation = Ease.OutBack;
    [Setting("Grows beside the title.")] Image _decor1;
    [Setting("Grows on its other side.")] Image _decor2;
    [Setting("Says that a tap closes the window.")] UIRect _tapToClose;
    [Setting] Sparks? _particleSystem;

    public AdvanceGroup AdvanceGroup => advanceGroup;

    public bool CanEscape { get; private set; }

    public void ShowAnim()
    {
        CanEscape = false;
        _tapToClose.Object.Hide();
        (_decor1.Shown, _decor2.Shown) = (0, 0);
        // Also ends a wait left from an earlier showing, which would set CanEscape in the middle
        // of this one.
        StopRoutines();
        _title.KillTweens();
        // Works on the cells that are there now, so the rewards must have been put in before.
        advanceGroup.InitAnim();
        advanceGroup.SetCompleteAction(OnAllShown);
        StartRoutine(Reveal());
    }

    IEnumerator<Wait> Reveal()
    {
        // Back to the middle, since an earlier showing left the title at its full height.
        _title.AnchoredPosition = default;
        // The cells wait until the title has arrived, 0.4 seconds later.
        yield return Wait.For(_title.SlideTo(Axis.Y, TitleHeight, TitleTime).WithEase(_curveAnimation));
        advanceGroup.ShowAnim();
        _decor1.FillTo(1, FillTime);
        _decor2.FillTo(1, FillTime);
        _particleSystem?.Play();
    }

    void OnAllShown()
    {
        _tapToClose.Object.Show();
        StartRoutine(COCanEscape());
    }

    /// <summary>The tap that skipped the reveal must not close the window when the finger is lifted.</summary>
    IEnumerator<Wait> COCanEscape()
    {
        yield return Wait.Until(() => !World.Input.IsPointerHeld);
        // Leaves time for the release of the pointer to be handled while closing is still refused.
        yield return Wait.Frames(2);
        CanEscape = true;
    }
}
