using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>A part of a boss's health. The one that drains has a frame.</summary>
public sealed class BossHealthSector : Component
{
    /// <summary>Seconds.</summary>
    const float DrainTime = 0.35f;

    [Setting] Bar _slider;
    [Setting("The frame of the one that drains.")] SceneObject _external;

    TweenRun _drain;
    float _previousValue;
    bool _isFirst;

    /// <summary>Its health is moving.</summary>
    public bool IsActive { get; private set; }

    /// <param name="isFirst">The topmost one, with which the fight begins.</param>
    public void Init(float value, bool isFirst)
    {
        _isFirst = isFirst;
        _previousValue = value;
        _drain.Kill();
        _slider.Value = value;
        SetActive(isFirst);
    }

    public void FillAmount(float value)
    {
        if (value > 0 && (_previousValue <= 0 || (value < _previousValue && !_isFirst))) SetActive(true);
        if ((value == 0 && _previousValue > 0) || (value >= 1 && _previousValue < 1 && !_isFirst)) SetActive(false);
        if (value != _previousValue)
        {
            _drain.Kill();
            _drain = _slider.ValueTo(value, DrainTime);
        }
        _previousValue = value;
    }

    public void SetActive(bool value)
    {
        IsActive = value;
        _external.SetActive(value);
    }
}
