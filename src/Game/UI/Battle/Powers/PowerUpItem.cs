/*
 * Shows one power with its summed bonus and a name that opens on a tap. Init runs once and
 * AddStack at each further pickup; both end in UpdateTextInfo, which writes the texts and also
 * shows the gain at the squad. OnFrame counts the time of an open hint and closes it.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>A power that the squad has picked up, and how much it adds by now. A tap tells its name.</summary>
public sealed class PowerUpItem : Component
{
    [Setting] Image _imagePower;
    [Setting] Label _textStack;
    [Setting("The name, shown after a tap.")] UIRect _hint;
    [Setting] Label _textInfo;
    [Setting("Seconds until the name goes.")] float _timeForceCloseHint = 3;
    [Setting] Button _button;

    /// <summary>Percent.</summary>
    float _buffDelta;
    float _hintTimeElapsed;
    bool _enabledHint, _isOfChance;
    string _textPrefix = "";
    Transform? _squad;

    public void Init(BuffInGameInfo info, float buffDelta, Transform squad)
    {
        // This and the fields below must be set before UpdateTextInfo, which reads them.
        _squad = squad;
        _buffDelta = buffDelta;
        _isOfChance = info.IsOfChance;
        _textPrefix = LocalizationManager.GetTranslation(info.Name);
        _imagePower.Icon = info.Icon;
        _imagePower.Colour = info.ThemeColor;
        _textStack.Colour = info.ThemeColor;
        _hint.Object.Hide();
        _button.OnClick.Add(OpenHint);
        UpdateTextInfo(animate: false);
    }

    public void AddStack(float bonusValue)
    {
        // Bonuses add up: 10 and then 15 show a gain of 25.
        _buffDelta += bonusValue;
        UpdateTextInfo(animate: true);
    }

    public void OpenHint()
    {
        // Reset even if the hint is open, so another tap prolongs it: with 3 seconds, a second tap
        // after 2 keeps it until 5.
        _hintTimeElapsed = 0;
        if (_enabledHint) return;
        _enabledHint = true;
        // A closing tween still under way would hide the hint again when it completes.
        _hint.KillTweens();
        _hint.LocalScale = Vector3.Zero;
        _hint.Object.Show();
        _hint.ScaleTo(1, 0.2f).WithEase(Ease.OutBack);
    }

    public void CloseHint()
    {
        if (!_enabledHint) return;
        _enabledHint = false;
        _hint.KillTweens();
        _hint.ScaleTo(0, 0.2f).WithEase(Ease.InBack).OnComplete(_hint.Object.Hide);
    }

    protected override void OnFrame()
    {
        if (!_enabledHint) return;
        _hintTimeElapsed += World.Time.Delta;
        if (_hintTimeElapsed >= _timeForceCloseHint) CloseHint();
    }

    void UpdateTextInfo(bool animate)
    {
        string gain = Figures.Gain(_buffDelta, _isOfChance);
        _textStack.Text = gain;
        _textInfo.Text = $"{_textPrefix} <color=#1BFD00>{gain}</color>";
        if (_squad is not null && UITextDamageManager.Exists)
            UITextDamageManager.Instance.ShowText($"{_textPrefix} {gain}", _squad.Position, DamageType.PowerUp);
        if (!animate) return;
        _textStack.Transform.KillTweens();
        // A punch cut short leaves the label at an odd size, from which the next would start.
        _textStack.Transform.LocalScale = Vector3.One;
        _textStack.Transform.PunchScale(Vector3.One, 0.5f, vibrato: 4, elasticity: 0.7f).On(Clock.Real);
    }
}
