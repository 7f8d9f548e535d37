using Drellix.Game.UI.Shop;

namespace Drellix.Game.UI.Home;

/// <summary>Notices that leave by themselves, over every scene: that of new VIP points.</summary>
public sealed class NotifyAutoHideManager : PersistentSingleton<NotifyAutoHideManager>
{
    [Setting("Shown only meanwhile.")] SceneObject VipProgressContainer;
    [Setting] VipProgress VipProgress;

    public void OpenVipProgress(int previousVipPoint, int currentVipPoint)
    {
        VipProgressContainer.Show();
        VipProgress.Show(previousVipPoint, currentVipPoint, VipProgressContainer.Hide);
    }
}
