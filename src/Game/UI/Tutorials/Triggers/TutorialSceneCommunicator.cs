namespace Drellix.Game.UI.Tutorials;

/// <summary>Remembers, from one scene to the next, which tutorial is to begin there.</summary>
public sealed class TutorialSceneCommunicator : PersistentSingleton<TutorialSceneCommunicator>
{
    public const int None = -1;

    public int TargetTutorialAsInt { get; set; } = None;
}
