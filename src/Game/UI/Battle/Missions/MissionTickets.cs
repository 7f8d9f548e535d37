namespace Drellix.Game.UI.Battle;

/// <summary>How the next trip into a mission is paid.</summary>
public enum TicketPayment { Ticket, Ad, Money }

/// <summary>The tickets of the missions and their day.</summary>
public sealed class MissionTickets(
    UserRecordManager player, ServerSettings server, NetworkMessageManager network, SignalBus signalBus, IScreenManager screens)
{
    /// <summary>Seconds for which the player waits for the server.</summary>
    const float Patience = 3;

    readonly AwaitLoadingSignal _awaitLoadingSignal = new() { transparentHover = true };

    /// <summary>A ticket first, then the ad of the day.</summary>
    public TicketPayment GetPayment(int missionID)
    {
        if (player.GetMissionTicketsRemaining(missionID) > 0) return TicketPayment.Ticket;
        return player.GetMissionTicketWithAdsToday(missionID) ? TicketPayment.Money : TicketPayment.Ad;
    }

    /// <summary>Runs something at once, or when the tickets of a new day were given out and the player is still where he was.</summary>
    public void OnDay(Action act)
    {
        if (!player.CanRefreshFreeTicket())
        {
            act();
            return;
        }
        var place = screens.CurrentScreen;
        Refresh(() =>
        {
            if (screens.CurrentScreen == place) act();
        });
    }

    /// <summary>
    /// Gives out the tickets of a new day. Where there is a server, it hears of the day first. While it is out of reach the player is
    /// told, and plays all the same.
    /// </summary>
    /// <param name="ready">Does not run when the server refuses.</param>
    public void Refresh(Action ready)
    {
        if (server.HasServer) Ask(ready).Forget(this);
        else
        {
            player.RefreshFreeTickets();
            ready();
        }
    }

    async Task Ask(Action ready)
    {
        bool isOver = false;
        bool? isAllowed = null;
        Wait(true);
        try
        {
            var question = new CSCheckMissionRefresh(player.GetMisisonLastViewTimestamp());
            network.SendMessageWithResponse<SCCheckMissionRefresh>(question, reply => (isOver, isAllowed) = (true, reply.Success), () => isOver = true);
            await Delay.Until(() => isOver, Patience);
        }
        finally
        {
            Wait(false);
        }
        if (isAllowed == false)
        {
            ToastManager.Warn(ScriptLocalization.server_error);
            return;
        }
        if (isAllowed is null) ToastManager.Warn(ScriptLocalization.server_timedout);
        player.RefreshFreeTickets();
        ready();
    }

    void Wait(bool isOn)
    {
        _awaitLoadingSignal.isAwaiting = isOn;
        signalBus.Fire(_awaitLoadingSignal);
    }
}
