/*
 * Holds the count and target of one goal and shows them until it ends. SetUp has to come first,
 * since SetText and Set write and compare what it stored. Once the target is reached those two no
 * longer touch the text, and the closing word comes from SetComplete or SetFailed.
 */
using System.Globalization;
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>A goal of a mission and how far it has come.</summary>
public sealed class UIObjective : Component
{
    const float PunchScale = 0.1f;

    [Setting] Image _icon;
    [Setting] Label _text;

    int _counter;
    float _target;
    bool _isReachTarget, _isFailIfReachTarget;

    public int ID { get; private set; } = -1;

    /// <param name="isFailIfReachTarget">The target is a limit.</param>
    public void SetUp(int id, int counter, float target, bool isFailIfReachTarget)
    {
        ID = id;
        _counter = counter;
        _target = target;
        _isFailIfReachTarget = isFailIfReachTarget;
        // A target of 0 is reached before anything is counted. That completes a goal, but not a
        // limit, which is why SetComplete depends on both flags.
        _isReachTarget = target <= counter;
        Object.Show();
        if (_isReachTarget && !isFailIfReachTarget) SetComplete();
    }

    /// <param name="format">{0} is the count, {1} the target.</param>
    public void SetText(string format)
    {
        if (!_isReachTarget) _text.Text = string.Format(CultureInfo.InvariantCulture, format, _counter, _target);
    }

    public void SetIcon(string icon, float scale)
    {
        _icon.Icon = icon;
        _icon.Transform.LocalScale = new Vector3(scale);
    }

    /// <param name="gapWarning">How near to a limit the text begins to flash; 0 for never.</param>
    public void Set(int counter, bool punch, int gapWarning, string format)
    {
        _counter = counter;
        if (_isReachTarget) return;
        if (punch) Transform.PunchOnce(PunchScale);
        // The text is written before the flag is raised, or the last count, such as 5/5, would not
        // be shown.
        SetText(format);
        if (_target <= counter) _isReachTarget = true;
        else if (gapWarning > 0 && _isFailIfReachTarget && CloseToTarget(gapWarning))
        {
            _text.Colour = HudTones.Bad;
            _text.ColourTo(Colour.White, 0.4f).WithEase(Ease.InQuart);
        }
    }

    public void SetComplete()
    {
        _isReachTarget = true;
        End(ScriptLocalization.complete, HudTones.Good);
    }

    public void SetFailed() => End(ScriptLocalization.failed, HudTones.Bad);

    /// <summary>
    /// With a target of 60 and a gap of 10 this turns true at 50.
    /// </summary>
    public bool CloseToTarget(int gap) => _target <= _counter + gap;

    void End(string text, Colour colour)
    {
        _text.Text = text;
        _text.Colour = colour;
    }
}
