using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>The end of a battle on the screen: first only the outcome, then what it has brought. Nobody leaves before he has seen that.</summary>
public sealed class VisualResultOutro : Component
{
    /// <summary>Seconds for which only the outcome is seen, and of the way of the rewards.</summary>
    const float IntroTime = 0.9f, SlideTime = 0.3f;

    /// <summary>Seconds until the rewards pop up.</summary>
    const float RewardDelay = 0.5f;

    /// <summary>Seconds from a victory to the picture behind it.</summary>
    const float PictureDelay = 0.75f;

    /// <summary>From where the rewards come, in canvas units.</summary>
    const float SlideWay = 100;

    [Setting("Shown after a victory, and after a defeat.")] SceneObject _won, _lost;
    [Setting("A picture that follows a victory.")] UIRect? _imageBG;
    [Setting("Shown once the outcome has been seen.")] SceneObject _result, _controlBtns;
    [Setting("What was gathered in the battle.")] UIRect _playReward;
    [Setting("The ways out.")] Button[] _homeBtns = [];

    Func<Routine?>? _onAnimComplete;

    /// <summary>Shows the rest. The ways out open when its routine has ended.</summary>
    public void SetCompleteAction(Func<Routine?> action) => _onAnimComplete = action;

    public void ShowVisual(bool isWon)
    {
        _won.SetActive(isWon);
        _lost.SetActive(!isWon);
        StopRoutines();
        _imageBG?.Object.Hide();
        if (isWon && _imageBG is not null) StartRoutine(ShowPicture(_imageBG.Object));
        StartRoutine(Present());
    }

    static IEnumerator<Wait> ShowPicture(SceneObject picture)
    {
        yield return Wait.RealSeconds(PictureDelay);
        picture.Show();
    }

    IEnumerator<Wait> Present()
    {
        _result.Hide();
        _controlBtns.Hide();
        _playReward.Object.Hide();
        yield return Wait.RealSeconds(IntroTime);
        _result.Show();
        _controlBtns.Show();
        LetLeave(false);
        var place = _playReward.AnchoredPosition;
        _playReward.Object.Show();
        _playReward.AnchoredPosition = place + new Vector2(0, SlideWay);
        _playReward.SlideTo(place, SlideTime).On(Clock.Real);
        yield return Wait.RealSeconds(RewardDelay);
        if (_onAnimComplete?.Invoke() is { } rest) yield return Wait.For(rest);
        LetLeave(true);
    }

    void LetLeave(bool isOn)
    {
        foreach (var button in _homeBtns) button.Interactable = isOn;
    }
}
