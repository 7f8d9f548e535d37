/*
 * Declares the four tutorial signals on the signals of the container it is given, each as
 * optional, so that scenes share one list.
 */
namespace Drellix.Game.App.Signals;

/// <summary>For every scene that may hold tutorials.</summary>
public sealed class TutorialInstaller : IInstaller
{
    public void Install(Container container)
    {
        var signals = container.Signals;
        signals.Declare<TutorialStartSignal>(optional: true);
        signals.Declare<TutorialCompleteSignal>(optional: true);
        signals.Declare<TutorialShiftStateSignal>(optional: true);
        signals.Declare<TutorialMapIDSignal>(optional: true);
    }
}
