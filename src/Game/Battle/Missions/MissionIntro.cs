/*
 * Listens for the start of the level, then runs one routine that sends the camera from target to
 * target by signal. Each target keeps it for the same time. With no targets it goes straight on to
 * the squad and the end signal.
 */
namespace Drellix.Game.Battle.Missions;

/// <summary>Shows the player what a mission is about: the camera visits each target in turn, while the battle goes on.</summary>
public sealed class MissionIntro : Component
{
    [Setting("What is shown, in order.")] Transform[] _introTarget = [];
    [Setting("For each target.")] int _introMillisecondTimePerTarget = 1500;
    [Inject] readonly SignalBus _signalBus;
    [Inject] readonly PlayerTransform _playerTransform;

    protected override void OnCreated() => _signalBus.Subscribe<LevelStateChangedSignal>(OnLevelState);

    void OnLevelState(LevelStateChangedSignal signal)
    {
        if (signal.State == LevelState.Started) StartRoutine(Tour());
    }

    IEnumerator<Wait> Tour()
    {
        float rest = _introMillisecondTimePerTarget / 1000f;
        for (int i = 0; i < _introTarget.Length; i++)
        {
            // An inactive target holds up the tour, and with it the end signal, until it is
            // switched on.
            var target = _introTarget[i];
            while (!target.Object.IsActive) yield return Wait.NextPlayedFrame;
            // The outline is optional. It gets the time of the stay, 1.5 seconds for the default
            // of 1500.
            target.Object.GetBelow<MeshRenderScalerOutline>(withInactive: true)?.StartScale(rest);
            _signalBus.Fire(new IntroTargetSignal { target = target, index = i });
            _signalBus.Fire(new ChangeCameraTargetSignal { newTarget = target });
            yield return Wait.Seconds(rest);
        }
        _signalBus.Fire(new ChangeCameraTargetSignal { newTarget = _playerTransform.Squad });
        _signalBus.Fire<EndIntroSignal>();
    }
}
