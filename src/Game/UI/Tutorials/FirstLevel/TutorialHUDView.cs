/*
 * Gives the tutorial's HUD its own view type, adding nothing to StickView.
 */
using Drellix.Game.UI.Battle;

namespace Drellix.Game.UI.Tutorials;

public sealed class TutorialHUDView : StickView;
