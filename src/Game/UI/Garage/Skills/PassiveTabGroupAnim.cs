/*
 * Stacks the later tabs on the first one, transparent, then slides and fades each to its own
 * place. The resting places are read at the first show, so the layout must be settled by then.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Garage;

/// <summary>Fans the tabs out from the first one, one after another.</summary>
public sealed class PassiveTabGroupAnim : Component
{
    const float SlideTime = 0.2f;

    [Setting("Seconds from one tab to the next.")] float _delayBetween = 0.04f;

    UIRect[] _listTab = [];
    /// <summary>
    /// Resting X positions, in the order of the tabs.
    /// </summary>
    float[] _yPos = [];

    public void DoShow()
    {
        if (_listTab.Length == 0) SetupPos();
        for (int i = 1; i < _listTab.Length; i++)
        {
            var tab = _listTab[i];
            tab.KillTweens();
            tab.AnchoredPosition = tab.AnchoredPosition with { X = _yPos[0] };
            tab.Alpha = 0;
            // Tab 3 starts after 3 * 0.04 = 0.12 s.
            tab.FadeTo(1, SlideTime).On(Clock.Real).After(i * _delayBetween);
            tab.SlideTo(Axis.X, _yPos[i], SlideTime).On(Clock.Real).After(i * _delayBetween).WithEase(Ease.OutCirc);
        }
    }

    void SetupPos()
    {
        _listTab = [.. Object.GetAllBelow<PassiveToggle>(withInactive: true).Select(static tab => (UIRect)tab.Transform)];
        _yPos = Array.ConvertAll(_listTab, static tab => tab.AnchoredPosition.X);
    }
}
