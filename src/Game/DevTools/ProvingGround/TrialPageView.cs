namespace Drellix.Game.DevTools.ProvingGround;

/// <summary>Anything with a button that closes it.</summary>
public sealed class TrialPageView : BaseView
{
    [Setting] public Button CloseButton { get; private set; }
}
