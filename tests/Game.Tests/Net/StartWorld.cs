using Drellix.Game.Tests.App.Screens;

namespace Drellix.Game.Tests.Net;

/// <summary>The loading scene without its page.</summary>
public abstract class StartWorld() : ScreenWorld("""
    <Scene name="FakeLoading" is="Room">
      <LoginSceneInstaller/>
      <Object name="Steps"><StepList/></Object>
      <Object name="Start"><NetMonoBehavior/></Object>
    </Scene>
    """)
{
    internal StepList Steps => World.Scenes.FindFirst<StepList>()!;
}

/// <summary>Writes down how the bar of the start is moved.</summary>
sealed class StepList : Component
{
    long _first, _last;

    public List<string> Texts { get; } = [];

    /// <summary>From the first step to the last.</summary>
    public long Frames => _last - _first;

    [Inject]
    void Init(SignalBus signalBus) => signalBus.Subscribe<LoadingSignal>(signal =>
    {
        Texts.Add(FormattableString.Invariant($"{signal.Percent:0.##} {signal.Message}"));
        _last = World.Time.Frame;
        if (_first == 0) _first = _last;
    });
}
