/*
 * Binds the stat modifier with AtStart and declares two signals, neither of them marked optional.
 */
namespace Drellix.Game.Battle.Level;

/// <summary>What every battle needs, whatever its mode.</summary>
[Coming]
public sealed class LevelEssentialInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<InGamePlayerStatModifier>().AtStart();
        container.Signals.Declare<LevelStateChangedSignal>();
        container.Signals.Declare<SwapPlayerSignal>();
    }
}
