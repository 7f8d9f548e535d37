using Drellix.Game.UI.Home;

namespace Drellix.Game.DevTools.Panels;

/// <summary>All that screens find at home, without the home screen itself.</summary>
public sealed class ScreenShowroomInstaller : UIModuleHomeInstaller
{
    protected override void BindHomeScreen(Container container)
    {
    }
}
