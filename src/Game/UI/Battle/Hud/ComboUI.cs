/*
 * Counts the enemy deaths that the player caused. Each one refills a timer, shows the count and
 * fires it on the signal bus; OnStep drains the timer and ends the row through DisableCombo. A
 * count of 0 also means that nothing is shown and no time runs.
 */
using Drellix.Engine.Tweens;

namespace Drellix.Game.UI.Battle;

/// <summary>Counts kills in a row. A few quiet seconds end the row.</summary>
public sealed class ComboUI : Component
{
    const float PunchTime = 0.3f;

    static readonly Vector3 _punchScale = new(0.1f), _txtPunchScale = new(0.3f);

    [Setting("What is shown and hidden.")] SceneObject _goCombo;
    [Setting] Label _textCombo;
    [Setting("How much of the time is left.")] Bar _timeLeft;
    [Setting("Seconds without a kill that end the row.")] float _comboDisappearTime = 5;
    [Inject] readonly SignalBus _signalBus;

    /// <summary>
    /// Reused for every kill: a listener that keeps it sees the count change with the next one.
    /// </summary>
    readonly CheckComboSignal _checkComboSignal = new();
    int _killedCombo;
    float _subTimer;

    protected override void OnStarted()
    {
        _goCombo.Hide();
        _signalBus.Subscribe<EnemyDieSignal>(UpdateCombo);
    }

    protected override void OnStep()
    {
        if (_killedCombo == 0) return;
        _subTimer -= GameTime.StepLength;
        // With 5 seconds to go from and 2 left, the bar stands at 0.4.
        _timeLeft.Value = _subTimer / _comboDisappearTime;
        if (_subTimer < 0) DisableCombo();
    }

    void UpdateCombo(EnemyDieSignal signal)
    {
        // Other deaths neither lengthen the row nor end it.
        if (signal.killedBy is not (KilledBy.PlayerShot or KilledBy.PlayerTackle)) return;
        _killedCombo++;
        _subTimer = _comboDisappearTime;
        _goCombo.Show();
        _textCombo.Write(_killedCombo, "x");
        Punch(_goCombo.Transform, _punchScale);
        Punch(_textCombo.Transform, _txtPunchScale);
        _checkComboSignal.combo = _killedCombo;
        _signalBus.Fire(_checkComboSignal);
    }

    void DisableCombo()
    {
        _killedCombo = 0;
        _goCombo.Hide();
    }

    static void Punch(Transform what, Vector3 scale)
    {
        // A kill may come during the last punch. Without this reset the new one would start from a
        // half-grown scale.
        what.KillTweens();
        what.LocalScale = Vector3.One;
        what.PunchScale(scale, PunchTime, vibrato: 1);
    }
}
