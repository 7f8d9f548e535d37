namespace Drellix.Game.UI.Tutorials;

public sealed class TutorialHUDView : StickView;
