/*
 * Shows one mission's tickets, or how else a trip is paid, together with whether the missions are
 * open. Refresh reads it all from the player's record and MissionTickets, and keeps nothing
 * between calls. The clicks on the buttons are wired up by the owner of the card.
 */
namespace Drellix.Game.UI.Battle;

/// <summary>A mission as a small stage, with what it costs to go there.</summary>
public sealed class MissionCard : Component
{
    const float Dimmed = 0.25f;

    /// <summary>Leaves enough colour to make one look forward to it.</summary>
    const float LockedGrey = 0.5f;

    [Setting("Row of the table of missions.")] public int MissionID { get; private set; }
    [Setting] public Button Button { get; private set; }
    [Setting("Leads to more tickets when there is none.")] public Button BuyButton { get; private set; }
    [Setting("The tickets of a day.")] Image[] _tickets = [];
    [Setting("Stands in their place when there is none.")] Image _paymentIcon;
    [Setting] Label _timesTMP;
    [Setting("Says until the missions open when they will.")] SceneObject _lock;
    [Setting("What a trip costs, from then on.")] SceneObject _costs;
    [Setting("The picture, which is pale until the missions open.")] UIRect _scene;
    [Setting("What one does there.")] public UIRect Rule { get; private set; }
    [Inject] readonly UserRecordManager _userRecordManager;
    [Inject] readonly MissionTickets _missionTickets;

    public void Refresh(bool isOpen)
    {
        _lock.SetActive(!isOpen);
        _costs.SetActive(isOpen);
        _scene.Grey = isOpen ? 0 : LockedGrey;
        int left = _userRecordManager.GetMissionTicketsRemaining(MissionID);
        var payment = _missionTickets.GetPayment(MissionID);
        for (int i = 0; i < _tickets.Length; i++)
        {
            // With two tickets left and three icons, two are at full strength and the third is
            // dimmed. With none left the whole row gives way to the payment icon.
            _tickets[i].Object.SetActive(left > 0);
            ((UIRect)_tickets[i].Transform).Alpha = i < left ? 1 : Dimmed;
        }
        BuyButton.Object.SetActive(isOpen && left == 0);
        _paymentIcon.Object.SetActive(left == 0);
        // A ticket payment also ends up with the cash icon here, but it is not seen, since the
        // icon is hidden while tickets are left.
        _paymentIcon.Icon = payment == TicketPayment.Ad ? "ad" : "cash";
        int free = _userRecordManager.GetFreeMissionTickets(MissionID);
        // The first arm must stand before the second, which would match free tickets too. With one
        // free ticket out of three the text gives 1 while the icons count 3; with no free one it
        // gives 3.
        _timesTMP.Text = payment switch
        {
            TicketPayment.Ticket when free > 0 => World.Texts.Format("free_today", free),
            TicketPayment.Ticket => World.Texts.Format("remain_ticket_x", left),
            TicketPayment.Ad => ScriptLocalization.mission_by_ad,
            _ => $"{_userRecordManager.GetResourceToPlayMission(MissionID).Amount}",
        };
    }
}
