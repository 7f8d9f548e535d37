using Drellix.Game.Battle.Missions;

namespace Drellix.Game.UI.Battle;

/// <summary>Says what the camera shows at the start of a mission.</summary>
public sealed class MissionCaption : Component
{
    [Setting("Shown and hidden.")] SceneObject _textBox;
    [Setting] Label _text;
    [Setting("Terms, by target; the last one serves all others.", Required = true)] string[] _terms = [];
    [Inject] readonly SignalBus _signalBus;

    protected override void OnCreated()
    {
        _textBox.Hide();
        _signalBus.Subscribe<IntroTargetSignal>(OnTarget);
        _signalBus.Subscribe<EndIntroSignal>(_textBox.Hide);
    }

    void OnTarget(IntroTargetSignal signal)
    {
        _text.Text = LocalizationManager.GetTranslation(_terms[Math.Min(signal.index, _terms.Length - 1)]);
        _textBox.Show();
    }
}
