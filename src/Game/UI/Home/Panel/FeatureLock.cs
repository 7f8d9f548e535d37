using Drellix.Game.UI.Tutorials;

namespace Drellix.Game.UI.Home;

/// <summary>Makes the way to something that the player doesn't have yet look closed. Whoever goes there still hears when it opens.</summary>
public sealed class FeatureLock : Component
{
    [Setting("What opens later.")] Feature _feature;
    [Setting("Looks closed together with the padlock.")] Button? _button;
    [Setting("The padlock.")] SceneObject _lock;
    [Inject] readonly UserRecordManager _player;

    /// <summary>The lesson of the base leads through its open gate.</summary>
    bool IsOpening => _feature == Feature.Base && CanvasTutorials.Instance?.PerformingTutorial == (int)TutorialIndex.StaffManagement;

    protected override void OnCreated()
    {
        Listen<ChangeTabSignal>(Show);
        Listen<TutorialStartSignal>(() => Later(Wait.NextFrame, Show));
        // The base opens with its lesson, which is written down in the same frame.
        Listen<TutorialCompleteSignal>(() => Later(Wait.NextFrame, Show));
        Show();
    }

    void Show()
    {
        bool isClosed = !_player.IsOpen(_feature) && !IsOpening;
        _button?.IsOff = isClosed;
        _lock.SetActive(isClosed);
    }
}
