using System.Net;
using System.Text.Json.Serialization;

namespace Drellix.Game.Sdk;

/// <summary>A message on its way, also over the end of a run.</summary>
public sealed class DataWrapper
{
    public string MessageType = "";

    /// <summary>Of the collector; its address may be another one by the time the message leaves.</summary>
    public string Path = "";
    public string Data = "";

    [JsonIgnore] public int Refusals;
}

enum Delivery
{
    Taken,

    /// <summary>The collector does not like this message.</summary>
    Refused,

    /// <summary>The way there is down, which is not the message's fault.</summary>
    Failed,
}

/// <summary>Posts the messages one after another. What the collector has not taken is kept, and sent again later.</summary>
public sealed class MessageSender(SdkSettings settings, GameSettings options, PlayConsent consent, SdkPost post, ZData data)
{
    /// <summary>The oldest message gives way to one more.</summary>
    public const int MaxSize = 101;

    const string StoreKey = "Request_Queue", Accepted = "SS";

    /// <summary>Failed posts in a row that end a round, and refusals that end a message.</summary>
    const int MostFailures = 3, MostRefusals = 5;

    /// <summary>Seconds between two rounds, and after one that failed.</summary>
    const int Period = 5, SlowPeriod = 30;

    /// <summary>Milliseconds for which the end of the program waits for the collector.</summary>
    const int Farewell = 1000;

    static readonly TimeSpan _patience = TimeSpan.FromSeconds(60);

    readonly List<DataWrapper> _waiting = [];
    int _period = Period, _beats;
    bool _isChanged;

    /// <summary>Ends when the first of the waiting messages has come through or not; null while none is on its way.</summary>
    Task<Delivery>? _onItsWay;

    public void Begin()
    {
        if (settings.Analytics is null) return;
        _waiting.InsertRange(0, data.GetOrDefault<DataWrapper[]>(StoreKey, []));
        _isChanged = true;
        Flush();
    }

    public void Enqueue(DwhMessage message) => Enqueue(message.GetType().Name, message.GetAPI(), message);

    /// <param name="page">Of the collector.</param>
    public void Enqueue(string type, string page, object message)
    {
        if (settings.Analytics is null || !options.SharesPlay) return;
        // The first may be on its way at this moment.
        if (_waiting.Count >= MaxSize) _waiting.RemoveAt(_onItsWay is null ? 0 : 1);
        _waiting.Add(new DataWrapper { MessageType = type, Path = page, Data = Json.Write(message) });
        _isChanged = true;
    }

    /// <summary>Comes once a second.</summary>
    public void Beat()
    {
        _beats++;
        if (_beats >= _period) Flush();
    }

    public void Flush()
    {
        _beats = 0;
        if (!options.SharesPlay) Forget();
        if (settings.Analytics is { } address && _onItsWay is null) SendAll(address).Forget(this);
    }

    /// <summary>The program ends: what the collector takes within a moment need not come again with the next run.</summary>
    public void SendLast()
    {
        if (settings.Analytics is not { } address) return;
        long end = Environment.TickCount64 + Farewell;
        while (_waiting.Count > 0 && consent.IsGiven)
        {
            var delivery = _onItsWay ?? Send(address, _waiting[0]);
            _onItsWay = null;
            int left = (int)Math.Max(0, end - Environment.TickCount64);
            if (!delivery.Wait(left) || delivery.Result != Delivery.Taken) return;
            _waiting.RemoveAt(0);
            _isChanged = true;
        }
    }

    /// <summary>Leaves what waits for the next run, also what is on its way: better twice than never.</summary>
    public void Keep()
    {
        if (!_isChanged) return;
        _isChanged = false;
        if (_waiting.Count > 0) data.Save(StoreKey, _waiting);
        else data.Delete(StoreKey);
    }

    /// <summary>The player has changed his mind about what was to leave.</summary>
    void Forget()
    {
        _isChanged |= _waiting.Count > 0;
        _waiting.Clear();
    }

    async Task SendAll(Uri address)
    {
        for (int failures = 0; failures < MostFailures && _waiting.Count > 0 && consent.IsGiven;)
        {
            var message = _waiting[0];
            _onItsWay = Send(address, message);
            var delivery = await _onItsWay;
            _onItsWay = null;
            _waiting.Remove(message);
            _isChanged = true;
            failures = delivery == Delivery.Taken ? 0 : failures + 1;
            if (delivery == Delivery.Refused) message.Refusals++;
            if (delivery != Delivery.Taken && message.Refusals < MostRefusals) _waiting.Add(message);
            if (failures == MostFailures) _period = SlowPeriod;
        }
    }

    /// <summary>Goes on beside the game, so that its end can wait for it.</summary>
    async Task<Delivery> Send(Uri address, DataWrapper message)
    {
        string url = address + message.Path;
        try
        {
            string text = Json.Write(new { message.MessageType, URL = url, data = message.Data });
            string answer = await post.Send(new Uri(url), text, _patience).ConfigureAwait(false);
            return answer.Trim().Trim('"') == Accepted ? Delivery.Taken : Delivery.Refused;
        }
        catch (HttpRequestException error) when (error.StatusCode is >= HttpStatusCode.BadRequest and < HttpStatusCode.InternalServerError)
        {
            return Delivery.Refused;
        }
        catch (Exception error) when (error is HttpRequestException or IOException or OperationCanceledException or UriFormatException)
        {
            return Delivery.Failed;
        }
    }
}
