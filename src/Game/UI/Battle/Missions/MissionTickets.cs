namespace Drellix.Game.UI.Battle;

/// <summary>How the next trip into a mission is paid.</summary>
public enum TicketPayment { Ticket, Ad, Money }

/// <summary>The tickets of the missions and their day.</summary>
public sealed class MissionTickets(UserRecordManager player, ServerSettings server, NetworkMessageManager network, SignalBus signalBus)
{
    readonly AwaitLoadingSignal _awaitLoadingSignal = new() { transparentHover = true };

    /// <summary>A ticket first, then the ad of the day.</summary>
    public TicketPayment GetPayment(int missionID)
    {
        if (player.GetMissionTicketsRemaining(missionID) > 0) return TicketPayment.Ticket;
        return player.GetMissionTicketWithAdsToday(missionID) ? TicketPayment.Money : TicketPayment.Ad;
    }

    public bool CanPay(int missionID) => GetPayment(missionID) != TicketPayment.Money || player.IsEnoughResource(player.GetResourceToPlayMission(missionID));

    /// <summary>Runs something at once, or when the tickets of a new day were given out.</summary>
    public void OnDay(Action act)
    {
        if (player.CanRefreshFreeTicket()) Refresh(act);
        else act();
    }

    /// <summary>Gives out the tickets of a new day. Where there is a server, it has to know of the day first.</summary>
    /// <param name="ready">Does not run when the server refuses or is out of reach.</param>
    public void Refresh(Action ready)
    {
        if (!server.HasServer)
        {
            GiveOut();
            ready();
            return;
        }
        Wait(true);
        network.SendMessageWithResponse<SCCheckMissionRefresh>(new CSCheckMissionRefresh(player.GetMisisonLastViewTimestamp()), reply =>
        {
            Wait(false);
            if (!reply.Success)
            {
                TellOffline();
                return;
            }
            GiveOut();
            ready();
        }, () =>
        {
            Wait(false);
            TellOffline();
        });
    }

    /// <summary>Before anything is bought, or the new day would take it away.</summary>
    void GiveOut()
    {
        if (!player.CanRefreshFreeTicket()) return;
        player.ResetMissionTicketTimesToday();
        player.UpdateMissionLastViewTimestamp();
    }

    void Wait(bool isOn)
    {
        _awaitLoadingSignal.isAwaiting = isOn;
        signalBus.Fire(_awaitLoadingSignal);
    }

    static void TellOffline() => ToastManager.Warn(ScriptLocalization.require_network);
}
