/*
 * Builds one request per method, from the player's records or from fixed sample values, and hands
 * it to the network manager. Requests that go through Ask name the reply type they expect and log
 * one line, either for the reply or for its absence. The others are sent without callbacks, so
 * this class logs nothing about their outcome. The connection label is refreshed separately on
 * each frame.
 */
namespace Drellix.Game.DevTools.Network;

/// <summary>Sends single messages to the game server by hand, and writes its answers into the log.</summary>
public sealed class NetworkCsTester : Component
{
    const int Amount = 100, Star = 111;

    [Setting] Label _state;

    [Inject] readonly NetworkMessageManager _network;
    [Inject] readonly UserRecord _record;
    [Inject] readonly BasementRecord _basement;

    public void ServerConnected() => Ask<SCServerConnected>(new CSServerConnected(), static _ => "ServerConnected");

    public void GetSelfData() => Ask<SCGetSelfData>(new CSGetSelfData(), static _ => "GetSelfData");

    /// <summary>
    /// A new network record is filled from the local one on each call, so the request is built from
    /// what the player has at that moment. The reply's code goes into the log.
    /// </summary>
    public void UpdateSelfData() =>
        Ask<SCUpdateSelfData>(new CSUpdateSelfData(new NetworkUserRecord().FetchLocal(_record)), static reply => $"Update Self Data response {reply.Code}");

    public void UpdateValidatedSelfData() => Ask<SCUpdateValidatedSelfData>(
        new CSUpdateValidatedSelfData(new NetworkUserRecord().FetchLocal(_record)), static _ => "Update Validated Self Data response");

    /// <summary>
    /// Sent without a reply handler, so a missing line in the log says nothing about whether it
    /// arrived.
    /// </summary>
    public void UpdateCurrency() => _network.SendMessage(new CSUpdateIntResource { Key = NetworkResourceEnum.Gold, Val = Amount });

    public void UpdateDictionary() =>
        _network.SendMessage(new CSUpdateDictionaryResource { Key = NetworkDictionaryResourceEnum.EvoEngine, Value = new() { [0] = Amount } });

    public void UpdateMissionData() => _network.SendMessage(new CSUpdateMissionData(_record.Data.Mission));

    /// <summary>
    /// Takes SendSeqMess where the other messages without a reply take SendMessage. The sample is
    /// level 1 with a single star entry and prison 0.
    /// </summary>
    public void UpdateLevelData() => _network.SendSeqMess(new CSUpdateLevel(1, new LevelNode { Stars = [Star], DestroyedPrisons = [0] }));

    public void UpdateBasementData() =>
        Ask<SCUpdateBasementData>(new CSUpdateBasementData(_basement), static reply => $"UpdateBasementData response {reply.Code}");

    public void UpdateValidatedBasementData() =>
        Ask<SCUpdateValidatedBasementData>(new CSUpdateValidatedBasementData(_basement), static _ => "UpdateBasementData validate ver response");

    public void CheckMissionTimestamp() => Ask<SCCheckMissionRefresh>(
        new CSCheckMissionRefresh(TimeUtils.GetCurrentTimestampInSeconds()), static reply => $"CheckMissionTimestamp {reply.Success}");

    /// <summary>
    /// Only a null message list counts as a refusal; a room with an empty list still logs
    /// "Authorize!".
    /// </summary>
    public void JoinChatRoom() => Ask<SCEvtJoinChatRoom>(
        new CSEvtJoinChatRoom { Type = NWChatType.World }, static reply => reply.Messages is null ? "No authorize!" : "Authorize!");

    public void LeaveChatRoom() => Ask<SCEvtLeaveChatRoom>(new CSEvtLeaveChatRoom { Type = NWChatType.World }, static _ => "Leave the chat room!");

    protected override void OnFrame() => _state.Text = _network.Connected ? "Connected" : "No server";

    /// <summary>
    /// Callers must name TReply, because the untyped parameter of their lambda gives the compiler
    /// nothing to infer it from. describe runs only when a reply comes; without one the line names
    /// the request's runtime type, such as CSGetSelfData.
    /// </summary>
    void Ask<TReply>(RCSMessage request, Func<TReply, string> describe) where TReply : SCMessage, new() => _network.SendMessageWithResponse<TReply>(
        request, reply => Log.Info($"Network test: {describe(reply)}"), () => Log.Info($"Network test: no answer to {request.GetType().Name}"));
}
