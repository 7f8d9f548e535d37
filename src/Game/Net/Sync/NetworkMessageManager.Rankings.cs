using Drellix.Game.UI.Home;

namespace Drellix.Game.Net.Sync;

// What only the server knows of the player, and by what it ranks players.

public sealed partial class NetworkMessageManager
{
    const string CountryKey = "country_code";

    bool _flagPower;

    /// <summary>Empty until it is known.</summary>
    public string CountryCode { get; private set; } = "";

    /// <param name="refreshed">Whether the code is known now.</param>
    public void RefreshCountryCode(Action<bool>? refreshed = null)
    {
        if (InsecureDataServices.GetString(CountryKey) is { Length: > 0 } stored)
        {
            CountryCode = stored;
            refreshed?.Invoke(true);
            return;
        }
        SendMessageWithResponse<SCGetClientCountry>(new CSGetClientCountry(), reply =>
        {
            CountryCode = reply.CountryCode ?? "";
            InsecureDataServices.SetString(CountryKey, CountryCode);
            refreshed?.Invoke(true);
        }, () => refreshed?.Invoke(false));
    }

    /// <summary>Asks for the VIP points, which the server keeps.</summary>
    /// <param name="hasBought">The player sees what his purchase has added.</param>
    public void SendRequestGetPoint(bool hasBought = false) => SendMessageWithResponse<SCGetVipPoint>(new CSGetVipPoint(), reply =>
    {
        int before = player.GetVipPoint(), now = DataServices.Check(reply.vipPoint);
        record.Data.MustGetServerData.VIPPoint = now;
        if (hasBought && now > before) NotifyAutoHideManager.Instance.OpenVipProgress(before, now);
        signalBus.Fire<VipPointUpdateSignal>();
    });

    /// <summary>Tells how strong the squad is, once for all changes of a frame.</summary>
    public void SendNWUpdatePower()
    {
        if (_flagPower || !SocketClient.IsSessionActive) return;
        _flagPower = true;
        SendPower().Forget(this);
    }

    /// <summary>For the rankings, at which the player only looks.</summary>
    public void SendNWUpdateAchievementPoint() => SendUncounted(new CSUpdateAchievementPoint(player.GetAchievementPoints()));

    async Task SendPower()
    {
        await Delay.NextFrame(world.LifeToken);
        _flagPower = false;
        int power = container.Resolve<SquadStats>().GetTotalPowerOfAll();
        if (power > 0) SendMessage(new CSUpdatePower(power));
    }
}
