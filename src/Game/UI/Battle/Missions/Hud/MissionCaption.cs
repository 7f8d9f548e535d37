using Drellix.Game.Battle.Missions;

namespace Drellix.Game.UI.Battle;

/// <summary>Says what the camera shows at the start of a mission, where the rule does not say it already.</summary>
public sealed class MissionCaption : Component
{
    [Setting("Shown and hidden.")] SceneObject _textBox;
    [Setting] Label _text;
    [Setting("Terms, by target; the last one serves all others.", Required = true)] string[] _terms = [];
    [Setting("The target with the first term; nothing is said about those before.")] int _first;
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated()
    {
        _textBox.Hide();
        _signalBus.Subscribe<IntroTargetSignal>(OnTarget);
        _signalBus.Subscribe<EndIntroSignal>(_textBox.Hide);
    }

    void OnTarget(IntroTargetSignal signal)
    {
        if (signal.index < _first) return;
        _text.Text = LocalizationManager.GetTranslation(_terms[Math.Min(signal.index - _first, _terms.Length - 1)]);
        _textBox.Show();
    }
}
